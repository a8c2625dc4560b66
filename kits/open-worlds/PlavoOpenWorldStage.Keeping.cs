namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <content>What the child has put where is kept until its next visit.</content>
public abstract partial class PlavoOpenWorldStage<T>
{
    /// <summary>Whether the next visit begins where this one ended.</summary>
    protected virtual bool IsKept => true;

    private void Save()
    {
        if (!IsKept)
            return;
        Guides.SaveGuideState(ResourceCode);
        var things = Node.FindAll<PlavoPlacementObject>(Among.Active).Where(static thing => thing.Enabled).Select(thing =>
        {
            var record = new T { objectType = thing.GetObjectType(), positionX = thing.Node.Position.X, positionY = thing.Node.Position.Y };
            Write(thing, record);
            return record;
        }).ToList();
        SaveUtils.SaveInLecture(things);
    }

    /// <summary>What the child has put away stays away, and what the lecture doesn't have any more is left out.</summary>
    private void Restore()
    {
        if (!IsKept || SaveUtils.LoadFromLecture<List<T>>() is not { } records)
            return;
        var known = characters.ToList();
        foreach (var record in records)
        {
            var thing = known.Find(thing => thing.GetObjectType() == record.objectType);
            if (thing is not null)
                known.Remove(thing);
            else if (Tray.SampleOf(record.objectType) is { } sample)
                characters.Add(thing = sample.CreateObject(record.objectType));
            else
                continue;
            thing.MoveTo(new(record.positionX, record.positionY, 0));
            Read(thing, record);
        }
        foreach (var gone in known.Where(static thing => thing.destroyable))
        {
            characters.Remove(gone);
            gone.Node.Destroy();
        }
    }
}
