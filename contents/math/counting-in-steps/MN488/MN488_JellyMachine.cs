namespace Tovana.Contents.Math.MN488;

/// <summary>A machine from which jellies plop onto the tray below it.</summary>
public sealed class MN488_JellyMachine : HiddenGroup
{
    private const float ShakeSeconds = 0.4f, FallSeconds = 0.45f, Between = 0.07f;

    /// <summary>Where the jellies come out.</summary>
    public Vector3 mouth;

    protected override async Task Uncover(CancellationToken token)
    {
        await cover.ShakePlace(new(10, 4), ShakeSeconds).Finished(token);
        foreach (var jelly in things.Items)
        {
            jelly.IsSwitchedOn = true;
            jelly.MoveTo(jelly.Position, FallSeconds).From(Node.ToWorld(mouth)).Ease(Ease.OutBounce);
            SoundLoader.PlaySfxFromKey(MN488_SoundKey.mn411_tappingtoys_3);
            await Wait.Seconds(Between, token);
        }
        await Wait.Seconds(FallSeconds, token);
    }

    /// <summary>The tray is seen, and empty.</summary>
    protected override void OnCreate()
    {
        foreach (var jelly in things.Items)
            jelly.IsSwitchedOn = false;
    }
}
