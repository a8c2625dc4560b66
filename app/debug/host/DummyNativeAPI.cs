namespace TovanaExamples.Dummy.API;

/// <summary>Stands in for the host, so that the app runs without one. It answers everything by itself, as <see cref="HostScript"/> says.</summary>
public sealed partial class DummyNativeAPI : AbstractNativeAPI
{
    /// <summary>So long a host usually takes for an answer, in seconds.</summary>
    public const float AnswerSeconds = 0.1f;

    /// <summary>The sample lectures, made when somebody asks for them.</summary>
    private DummyLectureDataManager Samples => field ??= DummyLectureDataManager.CreateFilled();

    private HostScript Script => Game.Services.Get<HostScript>();

    /// <summary>Passes a command on to the app, as if the host had sent it.</summary>
    public void ObserveForUnityControlCall(string commandString) => UnityControlCallback(commandString);

    /// <summary>Holds the screen the same way whatever happens.</summary>
    public override void InitObserve() => Observable.EveryUpdate().Subscribe(_ => UIInterfaceOrientationCallback(UIOrientationType.LandscapeRight)).AddTo(this);

    protected override int NativeCallForGetUIInterfaceOrientation() => UIOrientationType.LandscapeRight;

    /// <summary>Goes on after the time that a host takes, also in a pause.</summary>
    private void Later(Action answer, float? seconds = null) => After(Wait.RealSeconds(seconds ?? Script.AnswerSeconds, Lifetime.Token), answer).Forget();
}
