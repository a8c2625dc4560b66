namespace Tovana.Contents.Exp;

/// <summary>Something is built part by part. The shadow of each part comes when it is asked for, so that two that look alike aren't mixed up.</summary>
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

    protected override Task Prepare(PartPlace place)
    {
        place.Node.IsSwitchedOn = true;
        place.Node.PopUp();
        return base.Prepare(place);
    }
}
