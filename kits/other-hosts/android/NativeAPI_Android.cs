using System.Globalization;

namespace Tovana.Common.Script.Manager.API.NativeAPI;

/// <summary>The binding to the host on an Android device: calls it by the names of its methods, and watches how the device is held.</summary>
public sealed partial class NativeAPI_Android : AbstractNativeAPI
{
    private const int AutoRotation = 5;

    private IAndroidSystem? _system;
    private IAndroidObject? _activity;
    private IDisposable? _observeAcceleration;

    private IAndroidSystem System => _system ??= Game.Services.Find<IAndroidSystem>() ?? throw new InvalidOperationException("This is no Android device.");
    private IAndroidObject Activity => _activity ??= System.CurrentActivity;

    public override bool HasBackKey => true;

    public override void InitObserve()
    {
        Activity.Call("observeForLoginInfoChanged", new ObserveForLoginInfoChangedCallbackProxy(ObserveForLoginInfoChangedCallback));
        Activity.Call("observeForUnitySceneChanged", new ChangedUnitySceneCallbackProxy(ChangedUnitySceneCallback));
        Activity.Call("observeForAppSettingsChanged", new AppSettingsChangedCallbackProxy(AppSettingsChangedCallback));
        Activity.Call("observeForNetworkChanged", new NetworkChangedCallbackProxy(NetworkChangedCallback));
        Activity.Call("observeForChangeScreenOrientationToLandscape", new ChangeScreenOrientationCallbackProxy(ChangeScreenOrientationCallback));
        Activity.Call("observeForUnityControl", new ObserveForUnityControlCallbackProxy(UnityControlCallback));
        Activity.Call("observeForUIInterfaceOrientation", new ObserveForUIInterfaceOrientationCallbackProxy(UIInterfaceOrientationCallback));
        Activity.Call("observeForWebEvent", new WebEventCallbackProxy(OnWebEventReceivedFromNative));
        Activity.Call("observeForSceneEvent", new SceneEventCallbackProxy(OnSceneEventReceivedFromNative));
        Observable.EveryUpdate().Select(_ => System.ScreenOrientation)
            .Where(static orientation => orientation is >= UIOrientationType.Portrait and <= AutoRotation)
            .Subscribe(UIInterfaceOrientationCallback).AddTo(this);
    }

    public override void NativeStartForObserveAcceleration()
    {
        NativeStopForObserveAcceleration();
        _observeAcceleration = Game.Input.Tilt.Subscribe(tilt => DeviceMotionCallback(0, 0, 0, tilt.X, tilt.Y, tilt.Z)).AddTo(this);
    }

    public override void NativeStopForObserveAcceleration() => _observeAcceleration?.Dispose();

    protected override bool NativeCallForSwitchAudioMode(string audioModeCommand) => true;

    /// <summary>The host has no page for these terms, so nobody has agreed to them.</summary>
    protected override void NativeCallOpenTermsForSocialStatistics(string agreeType, string courseCode, string courseDetail) =>
        OpenTermsForSocialStatisticsCallback(false, "N");

    protected override Version? NativeCallForGetSystemVersion() =>
        Version.TryParse(string.Create(CultureInfo.InvariantCulture, $"{GetAndroidAPILevel()}.0"), out var version) ? version : null;

    /// <summary>The host counts the two landscape ways the other way round.</summary>
    protected override int NativeCallForGetUIInterfaceOrientation() => Activity.Call<int>("getUIInterfaceOrientation") switch
    {
        UIOrientationType.LandscapeRight => UIOrientationType.LandscapeLeft,
        UIOrientationType.LandscapeLeft => UIOrientationType.LandscapeRight,
        var other => other,
    };
}
