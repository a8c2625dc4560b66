namespace Tovana.Contents.Exp;

/// <summary>A friend whose mouth moves as long as one hears it.</summary>
internal sealed class TalkingFriend : Component
{
    private SkeletonRenderer _friend = null!;
    private string _rest = "", _talk = "";
    private bool _isTalking;

    internal static void Add(SkeletonRenderer friend, string rest = "idle", string talk = "talk") =>
        friend.Node.Add<TalkingFriend>(talking => (talking._friend, talking._rest, talking._talk) = (friend, rest, talk));

    protected override void OnUpdate()
    {
        var isTalking = SoundManager.Instance is { IsPlayingNar: true, Line.Voice: { } voice } && voice.Equals(_friend.Data!.Name, StringComparison.OrdinalIgnoreCase);
        if (isTalking == _isTalking)
            return;
        _isTalking = isTalking;
        _friend.State.Set(0, isTalking ? _talk : _rest, loop: true);
    }
}
