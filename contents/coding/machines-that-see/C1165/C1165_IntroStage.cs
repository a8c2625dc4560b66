using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Contents.Coding.C1165;

/// <summary>It is dark behind the stage until a lamp lights up. Then one sees who plays.</summary>
public sealed class C1165_IntroStage : StageBase, IShowsOnCard
{
    private const float Night = 0.5f, LightSeconds = 0.4f, RestSeconds = 0.5f, LookSeconds = 1, CloseSeconds = 2;

    public SkeletonRenderer girl = null!, king = null!, magician = null!;
    public SpriteRenderer dark = null!;
    public StageLamp lamp = null!;

    /// <summary>To the girl, and back to where one sees the lamp.</summary>
    public IReadOnlyList<CameraStop> stops = [];

    /// <summary>The family is asked for the camera at the end, not in the middle of the game.</summary>
    public CameraPermissionChecker permission = null!;

    Node IShowsOnCard.OnCard => lamp.Node;

    bool IShowsOnCard.IsWorthShowing => dark.Color.A == 0;

    protected override async Task Run()
    {
        await Pause(1);
        var camera = Game.Screen.MainCamera!;
        await camera.GoTo(stops[0]).Finished(Visit);
        girl.State.Set(0, "talk", loop: true);
        // While she still talks one sees where she is.
        await Task.WhenAll(Say(C1165_SoundKey.kr_c1165_chf3_01), MoveBack());
        await Pause(LookSeconds);
        girl.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(C1165_SoundKey.Light);
        lamp.SwitchOn();
        dark.FadeTo(0, LightSeconds);
        magician.State.Set(0, "cheer", loop: true);
        king.State.Set(0, "greeting", loop: true);
        await Say(C1165_SoundKey.kr_c1065_mch_25);
        await Pause(LookSeconds);
        // Both call in chorus.
        king.State.Set(0, "cheer", loop: true);
        girl.State.Set(0, "talk", loop: true);
        var boy = SoundLoader.GetInstantAudioSource(loop: false);
        await Task.WhenAll(Say(C1165_SoundKey.kr_c1165_chf3_03), Pause(SoundLoader.PlayAudioSourceFromKey(boy, C1165_SoundKey.kr_c1065_mch_26)));
        boy.Node.Destroy();
        await Pause(RestSeconds);
        await permission.CheckPermission();
        CompleteStage();

        async Task MoveBack()
        {
            await Pause(CloseSeconds);
            await camera.GoTo(stops[1]).Finished(Visit);
        }
    }

    protected override void OnCreate() => dark.Color = Color.White.WithAlpha(Night);
}
