namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <content>What the child has put where is kept until its next visit.</content>
public abstract partial class PlavoOpenWorldStage<T>
{
    /// <summary>Whether the next visit begins where this one ended.</summary>
    protected virtual bool IsKept => true;

    /// <summary>Called whenever something was put down or away: whoever leaves early finds all of it again. What is on its way out isn't kept.</summary>
    private void Save()
    {
        if (!IsKept)
            return;
        Guides.SaveGuideState();
        var things = Node.FindAll<PlavoPlacementObject>(Among.Active).Where(static thing => thing is { Enabled: true, Node.IsDoomed: false } and not HangingThing { Tree: not null }).Select(thing =>
        {
            var record = new T { objectType = thing.GetObjectType(), positionX = thing.KeptAt.X, positionY = thing.KeptAt.Y };
            record.hanging = (thing as PlantedTree)?.Hung.Select(static one => new PlacedThing { objectType = one.objectType, positionX = one.Node.LocalPosition.X, positionY = one.Node.LocalPosition.Y }).ToList();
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
        // Trees bring along what hangs in them.
        foreach (var thing in characters.FindAll(static thing => thing is HangingThing { Tree: not null }))
            Remove(thing);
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
            foreach (var one in record.hanging ?? [])
                Hang(one, thing.Node);
            Read(thing, record);
        }
        foreach (var gone in known.Where(static thing => thing.destroyable))
            Remove(gone);
    }

    private void Hang(PlacedThing record, Node tree)
    {
        if (Tray.SampleOf(record.objectType)?.CreateObject(record.objectType) is not { } thing)
            return;
        thing.Node.SetParent(tree);
        thing.Node.LocalPosition = new(record.positionX, record.positionY, 0);
        characters.Add(thing);
    }

    private void Remove(PlavoPlacementObject thing)
    {
        characters.Remove(thing);
        thing.Node.Destroy();
    }
}
