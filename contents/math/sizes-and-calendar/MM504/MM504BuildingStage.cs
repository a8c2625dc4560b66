namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>Two friends want a house each, and the child builds them storey by storey. Whose is taller?</summary>
public sealed class MM504BuildingStage : CarryStage
{
    public MM504Building[] buildings = [];

    /// <summary>The keys of what is said before the task.</summary>
    public string[] before = [];

    /// <summary>The keys of what both say under their roofs.</summary>
    public string[] thanks = [];

    private bool _wasFull;

    /// <summary>When the first house is as high as it may be, the hand shows once where the other blocks go.</summary>
    protected override async Task OnBrought()
    {
        await Say(MM504_SoundKey.Drop);
        var told = base.OnBrought();
        if (!_wasFull && !IsDone && Array.Exists(places, static place => !place.IsFree))
        {
            _wasFull = true;
            ShowStep();
        }
        await told;
    }

    protected override async Task Arrive()
    {
        // Later games are uncovered first.
        if (IsFirstStage)
            await Pause(1);
        foreach (var building in buildings)
            building.Node.ScaleTo(1, 0.9f).From(new Vector3(0.9f)).Ease(Ease.OutElastic);
        await Pause(1);
        foreach (var line in before)
            await Say(line);
    }

    protected override async Task Tidy()
    {
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.Roof);
        foreach (var building in buildings)
            building.OpenRoof();
        await Pause(0.5f);
        foreach (var (building, line) in buildings.Zip(thanks))
        {
            building.friend.State.PlayOnce("greeting");
            await Say(line);
        }
    }

    protected override async Task Leave()
    {
        SoundLoader.PlaySfxFromKey(MM504_SoundKey.StageClear);
        await Pause(2);
    }
}
