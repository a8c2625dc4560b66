namespace Tovana.Common.Script.Manager.API;

/// <summary>
/// The app's door to the host that it runs in. What the host is asked reaches it at the end of the next frame, so that whoever asks
/// hears every answer; what it tells by itself is heard through the streams. A binding for each kind of host fills in the calls.
/// </summary>
public abstract partial class AbstractNativeAPI : Component
{
    private readonly PendingAnswers _pending;
    private int _requestKeyIndex;

    protected AbstractNativeAPI() => _pending = new PendingAnswers(this);

    /// <summary>Whether the host wants a landscape screen.</summary>
    public ObservableValue<bool> ScreenOrientationState { get; private set; } = new(true);

    /// <summary>Whether the app's view is in front of the host's pages.</summary>
    public ObservableValue<bool> ChangedUnityScene { get; private set; } = new(true);

    /// <summary>How the screen is held, see <see cref="UIOrientationType"/>.</summary>
    public ObservableValue<int> UIOrientation { get; private set; } = new(UIOrientationType.LandscapeLeft);

    public Subject<string?> LoginInfo { get; private set; } = new();

    /// <summary>The settings as a JSON text, whenever they change.</summary>
    public Subject<string?> AppSettingsInfoData { get; private set; } = new();

    public Subject<string> NetworkState { get; private set; } = new();
    public Subject<string> UnityControlState { get; private set; } = new();
    public Subject<(string eventName, string eventParamJsonString)> WebEventSubject { get; } = new();
    public Subject<(string eventName, string eventParamJsonString)> SceneEventSubject { get; } = new();
    public ObservableValue<Vector3> GyroRotation { get; private set; } = new(Vector3.Zero);
    public ObservableValue<Vector3> Acceleration { get; private set; } = new(Vector3.Zero);

    /// <summary>Whether the device has a key for going back that belongs to the host: at home the app only tells of it.</summary>
    public virtual bool HasBackKey => false;

    /// <summary>Begins with new streams; who listened to the old ones has to listen again.</summary>
    public void Reset()
    {
        Terminate();
        (ChangedUnityScene, ScreenOrientationState, UIOrientation) = (new(true), new(true), new(UIOrientationType.LandscapeLeft));
        (GyroRotation, Acceleration) = (new(Vector3.Zero), new(Vector3.Zero));
        (LoginInfo, AppSettingsInfoData, NetworkState, UnityControlState) = (new(), new(), new(), new());
    }

    /// <summary>Ends the streams. What the host tells from now on is not heard.</summary>
    public void Terminate()
    {
        foreach (var stream in new IDisposable[]
                 { ChangedUnityScene, ScreenOrientationState, UIOrientation, GyroRotation, Acceleration, LoginInfo, AppSettingsInfoData, NetworkState, UnityControlState })
            stream.Dispose();
    }

    /// <summary>Begins to listen to what the host tells by itself. Called once.</summary>
    public virtual void InitObserve() { }

    protected override void OnDestroy()
    {
        Terminate();
        WebEventSubject.Dispose();
        SceneEventSubject.Dispose();
    }

    /// <summary>The curriculum or the catalogue as this device knows it without a server, by the name of its file; null when it doesn't.</summary>
    public virtual string? ListOfThisDevice(string name) => null;

    private static void Tell<T>(Subject<T> stream, T value)
    {
        if (!stream.IsDisposed)
            stream.OnNext(value);
    }

    private static void Tell<T>(ObservableValue<T> state, T value)
    {
        if (!state.IsDisposed)
            state.Value = value;
    }

    /// <summary>Calls the host when the next frame has been drawn.</summary>
    private void NextFrameAction(Action action) => After(Wait.EndOfNextFrame(Lifetime.Token), action).Forget();

    /// <summary>Goes on after a wait, unless the app ends meanwhile.</summary>
    protected static async Task After(Task wait, Action action)
    {
        await wait;
        action();
    }
}
