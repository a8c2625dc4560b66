namespace Tovana.Contents.Math.MN662;

/// <summary>A box that shuts over each pizza, rides away to those who have ordered it, and is there again for the next.</summary>
public sealed class MN662_BoxStage : GatherStage
{
    private const float LaySeconds = 0.35f, ShutSeconds = 0.4f, RideSeconds = 0.7f, Far = 1500;

    public Node open = null!, shut = null!;

    /// <summary>Who brings it.</summary>
    public Node scooter = null!;

    private Vector3 _home;

    protected override void OnCreate()
    {
        base.OnCreate();
        _home = goal.LocalPosition;
        shut.IsSwitchedOn = scooter.IsSwitchedOn = false;
    }

    /// <summary>The box has to be there again.</summary>
    protected override bool IsAwaited(int count) => true;

    protected override Task Open()
    {
        SoundLoader.PlaySfxFromKey(MN662_SoundKey.t0002_01_phonebellloop);
        return base.Open();
    }

    protected override async Task Swallow(Bundle group)
    {
        group.Node.SetParent(goal);
        group.Node.MoveLocalTo(mouth, LaySeconds);
        group.Node.ScaleTo(0.95f * 280 / group.Size.Y, LaySeconds);
        await Pause(LaySeconds);
    }

    protected override async Task Answer(int count)
    {
        await Pause(ShutSeconds);
        (open.IsSwitchedOn, shut.IsSwitchedOn, scooter.IsSwitchedOn) = (false, true, true);
        foreach (var pizza in goal.FindAll<Bundle>())
            pizza.Node.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(MN662_SoundKey.lm605_07_close);
        shut.Pulse(1.08f, 0.25f);
        await Pause(ShutSeconds);
        SoundLoader.PlaySfxFromKey(MN662_SoundKey.c0661_dieselon_3);
        await goal.MoveLocalXTo(Far, RideSeconds).Ease(Ease.InQuad).Finished(Visit);
        if (count == Groups.Count)
            return;
        (open.IsSwitchedOn, shut.IsSwitchedOn, scooter.IsSwitchedOn) = (true, false, false);
        goal.LocalPosition = _home + new Vector3(0, Far, 0);
        await goal.MoveLocalTo(_home, ShutSeconds).Ease(Ease.OutQuad).Finished(Visit);
    }

    protected override Task Close()
    {
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        return Explain(ending, [served.Node, .. friends.Select(static friend => friend.Node)]);
    }
}
