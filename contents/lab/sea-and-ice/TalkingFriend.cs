namespace Tovana.Contents.Exp;

/// <summary>A friend whose mouth moves as long as one hears it.</summary>
internal sealed class TalkingFriend : Component
{
    private SkeletonRenderer _friend = null!;
    private string _rest = "", _talk = "";
    private bool _isTalking, _cheersOn;

    /// <param name="cheersOn">Whether it goes on with whatever else it does meanwhile.</param>
    internal static void Add(SkeletonRenderer friend, string rest = "idle", string talk = "talk", bool cheersOn = false) =>
        friend.Node.Add<TalkingFriend>(talking => (talking._friend, talking._rest, talking._talk, talking._cheersOn) = (friend, rest, talk, cheersOn));

    protected override void OnUpdate()
    {
        var isTalking = SoundManager.Instance is { IsPlayingNar: true, Line.Voice: { } voice } && voice.Equals(_friend.Data!.Name, StringComparison.OrdinalIgnoreCase);
        var (from, to) = isTalking ? (_rest, _talk) : (_talk, _rest);
        if (_cheersOn ? _friend.State.Current()?.Is(from) == true : isTalking != _isTalking)
            _friend.State.Set(0, to, loop: true);
        _isTalking = isTalking;
    }
}
