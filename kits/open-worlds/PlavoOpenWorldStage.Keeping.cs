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

    /// <summary>What the lecture doesn't have any more is left out.</summary>
    private void Restore()
    {
        if (!IsKept)
            return;
        var friends = characters.ToArray();
        foreach (var record in SaveUtils.LoadFromLecture<List<T>>() ?? [])
        {
            var thing = Array.Find(friends, friend => friend.GetObjectType() == record.objectType);
            if (thing is null && Tray.SampleOf(record.objectType) is { } sample)
                characters.Add(thing = sample.CreateObject(record.objectType));
            if (thing is null)
                continue;
            thing.MoveTo(new(record.positionX, record.positionY, 0));
            Read(thing, record);
        }
    }
}
