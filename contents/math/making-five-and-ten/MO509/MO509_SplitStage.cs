namespace Tovana.Contents.Math.MO509.Script;

/// <summary>Six ants go to bed in two rooms. The child sees how many go to the right, and taps how many are left.</summary>
public sealed class MO509_SplitStage : MO509_Stage
{
    private const float CameraSeconds = 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        leftNum.IsSwitchedOn = rightNum.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        foreach (var ant in colony.ants)
            ant.State.Set(0, "idle", loop: true);
        colony.lastRoom.ExFadeActive(true, 1);
        await Pause(0.6f);
        Game.Screen.MainCamera!.Node.MoveTo(new Vector2(0, AntTunnels.Below), CameraSeconds).Ease(Ease.InOutQuad);
        await Pause(CameraSeconds);
        await Say(opening);
        await GoBelow(1);
        PopUp(rightNum);
        await Ask(colony.sumNum, rightNum);
    }

    protected override async Task Clear()
    {
        await GoBelow(-1);
        PopUp(leftNum);
        await Celebrate(MO509_SoundKey.c0162_05_success_02, colony.sumNum, leftNum, rightNum);
    }

    /// <summary>Those of one side go down; whoever goes furthest goes first.</summary>
    private async Task GoBelow(int side)
    {
        SoundLoader.PlaySfxFromKey(MO509_SoundKey.mn509_05_linestep_02);
        var (first, count) = side < 0 ? (0, left) : (left, colony.ants.Length - left);
        var places = AntTunnels.Lower(side, count);
        await Task.WhenAll(Enumerable.Range(0, count).Select(i =>
            AntWalk.Go(colony.ants[first + i], [.. AntTunnels.WayBelow(side), places[i]], (side < 0 ? i : count - 1 - i) * OneAfterTheOther, Visit)));
        foreach (var place in colony.middleSilhouettes.Skip(first).Take(count))
            place.ExFadeActive(true, 0.5f);
    }
}
