namespace Tovana.Contents.Exp;

/// <summary>Something is built part by part. The shadow of each part comes when it is asked for, and those of all parts alike come together.</summary>
public abstract class BuildingStage : PartStage
{
    /// <summary>Whoever builds may try things out.</summary>
    protected override bool KeepsMistakes => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var place in places)
            place.Node.IsSwitchedOn = false;
    }

    /// <summary>Where several lack the same part, the child may begin with any of them.</summary>
    protected override Task Prepare(PartPlace place)
    {
        foreach (var alike in places.OfType<PartPlace>().Where(other => other.Part.Name == place.Part.Name && !other.Node.IsSwitchedOn))
        {
            alike.Node.IsSwitchedOn = true;
            alike.Node.PopUp();
        }
        return base.Prepare(place);
    }
}
