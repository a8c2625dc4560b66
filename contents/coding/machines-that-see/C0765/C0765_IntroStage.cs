using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.Contents.Coding.C0765;

/// <summary>The telephone rings, and whoever answers it is invited to a party.</summary>
public sealed class C0765_IntroStage : StageBase
{
    private const float MusicFade = 2;

    public IncomingCall call = null!;

    /// <summary>The caller, large, once the call is answered.</summary>
    public Node videoRoot = null!;
    public SkeletonRenderer zerodavi = null!;

    /// <summary>The number from which the call comes.</summary>
    public Node numberUI = null!;

    /// <summary>The family is asked for the camera at the end of the call, not in the middle of the game.</summary>
    public CameraPermissionChecker permission = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await call.Take(C0765_SoundKey.CallTask, Visit);
        SoundLoader.PlaySfxFromKey(C0765_SoundKey.c0262_01_waterpop);
        SoundLoader.PlayBgm(MusicFade);
        Exp_TweenAni.ObjectShowTween(videoRoot);
        await Pause(0.5f);
        numberUI.IsSwitchedOn = true;
        numberUI.PopUp();
        await Pause(0.5f);
        zerodavi.State.Set(0, "greeting", loop: true);
        await Say(C0765_SoundKey.kr_c0765_pong_01);
        zerodavi.Put(Fit.Eyes, Pictures.Get("sunglasses"), 90);
        zerodavi.State.PlayOnce("cheer");
        await Say(C0765_SoundKey.kr_c0765_pong_02);
        await Pause(0.5f);
        await permission.CheckPermission();
        CompleteStage();
    }

    protected override void OnCreate() => videoRoot.IsSwitchedOn = numberUI.IsSwitchedOn = false;
}
