namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <content>What the child has put where is kept until its next visit.</content>
public abstract partial class PlavoOpenWorldStage<T>
{
    private void Save()
    {
        Guides.SaveGuideState(ResourceCode);
        var things = Node.FindAll<PlavoPlacementObject>(Among.Active).Where(static thing => thing.Enabled).Select(thing =>
        {
            var record = new T { objectType = thing.GetObjectType(), positionX = thing.Node.Position.X, positionY = thing.Node.Position.Y };
            Write(thing, record);
            return record;
        }).ToList();
        if (things.Count > 0)
            SaveUtils.SaveInLecture(things);
    }

    /// <summary>What the lecture doesn't have any more is left out.</summary>
    private void Restore()
    {
        var friends = characters.ToArray();
        foreach (var record in SaveUtils.LoadFromLecture<List<T>>() ?? [])
        {
            var thing = Array.Find(friends, friend => friend.GetObjectType() == record.objectType);
            if (thing is null && Tray.ObjectSamples.SelectMany(static sample => sample.objectPairs).FirstOrDefault(pair => pair.ObjectType == record.objectType) is { } kind)
                characters.Add(thing = kind.Make());
            if (thing is null)
                continue;
            thing.MoveTo(new(record.positionX, record.positionY, 0));
            Read(thing, record);
        }
    }
}
