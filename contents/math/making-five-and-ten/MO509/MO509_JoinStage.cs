namespace Tovana.Contents.Math.MO509.Script;

/// <summary>Two groups of ants want to meet. The child taps how many they are together, and they come.</summary>
public sealed class MO509_JoinStage : MO509_Stage
{
    public override void ActivateStage()
    {
        base.ActivateStage();
        Game.Screen.MainCamera!.Node.Position = Vector3.Zero;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var hidden in colony.upperSilhouettes.Concat(colony.middleSilhouettes).Append(colony.sumNum).Append(colony.lastRoom))
            hidden.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(0.5f);
        await Say(opening);
        await Ask(leftNum, rightNum);
    }

    protected override async Task Clear()
    {
        SoundLoader.PlaySfxFromKey(MO509_SoundKey.mn509_05_linestep_02);
        var places = AntTunnels.Middle(colony.ants.Length);
        // Whoever goes furthest goes first.
        await Task.WhenAll(colony.ants.Select((ant, i) =>
        {
            var side = i < left ? -1 : 1;
            return AntWalk.Go(ant, [.. AntTunnels.WayToMiddle(side), places[i]], (i < left ? left - 1 - i : i - left) * OneAfterTheOther, Visit);
        }));
        foreach (var place in colony.upperSilhouettes)
            place.ExFadeActive(true, 0.5f);
        await CountAloud(colony.ants.Select(static ant => ant.Node));
        PopUp(colony.sumNum);
        await Celebrate(MO509_SoundKey.mo617_complete_3, leftNum, rightNum, colony.sumNum);
    }
}
