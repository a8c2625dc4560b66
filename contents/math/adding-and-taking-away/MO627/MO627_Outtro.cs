namespace Tovana.Contents.Math.MO627;

/// <summary>Vezo arrives at the picnic with all that he has found.</summary>
public sealed class MO627_Outtro : StageBase
{
    private const float Beside = -420;

    /// <summary>Both of them with all that lies on the blanket.</summary>
    private static readonly CameraStop s_close = new(new(30, -100), 440, Seconds: 2);

    public SkeletonRenderer mini = null!, bimo = null!;

    protected override async Task Run()
    {
        Game.Screen.MainCamera!.GoTo(s_close);
        await Task.WhenAll(Say(MO627_SoundKey.kr_mo627_mn_08_1), mini.Walk(new(Beside, mini.Node.LocalPosition.Y), MO627_SoundKey.mo440_03_footstepsingle, Visit));
        foreach (var friend in new[] { mini, bimo })
            friend.State.Set(0, "correct", loop: true);
        await Say(MO627_SoundKey.Picnic);
        CompleteStage();
    }
}
