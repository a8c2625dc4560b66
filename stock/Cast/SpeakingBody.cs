namespace Tovana.Stock;

/// <summary>What head and hands do for whoever speaks: they stress what the voice stresses. Only who stands idle has a hand free for it.</summary>
internal sealed class SpeakingBody(ISkeletonView figure)
{
    private const float Quickness = 7, Nod = 10, Lean = 2.2f;

    /// <summary>One hand after the other comes up, and rests for a moment.</summary>
    private const float GestureSeconds = 2.2f, RaisedShare = 0.72f;

    private static readonly (string Hand, string Shoulder)[] s_hands = [("hand", "armR"), ("handL", "armL")];

    private readonly Skeleton _skeleton = figure.Skeleton;
    private readonly bool _isAllHead = HeadJoint.IsAll(figure.Skeleton.Data);
    private float _time, _will, _stress, _free;

    public void Move(bool isSpeaking, float stress, float seconds)
    {
        if (_isAllHead || (!isSpeaking && _will == 0))
            return;
        var step = MathF.Min(1, Quickness * seconds);
        (_time, _will) = (_will == 0 ? 0 : _time + seconds, float.Lerp(_will, isSpeaking ? 1 : 0, step));
        if (!isSpeaking && _will < 0.02f)
            _will = 0;
        _stress = float.Lerp(_stress, stress, step);
        // Whoever is sad tells it quietly.
        _free = float.Lerp(_free, IsIdle && figure.Feels() is not (Mood.Sad or Mood.Crying or Mood.Tired or Mood.Shy) ? 1 : 0, step);
        Stir("head", y: (0.4f - _stress) * Nod * _will);
        Stir("body", turn: MathF.Sin(_time * 2.1f) * Lean * _will);
        for (var i = 0; i < s_hands.Length; i++)
            Gesture(s_hands[i].Hand, s_hands[i].Shoulder, i);
    }

    /// <summary>False for whoever needs both hands, or has others on the table. Who looks at something doesn't point elsewhere.</summary>
    public bool HasHandsFree { get; set; } = true;

    private bool IsIdle => HasHandsFree && figure.Node.Get<Gaze>() is not { Enabled: true } && figure.State.Current()?.Animation?.Name == "idle" && _skeleton.FindSlot(Biped.Held)?.Attachment is null;

    private void Gesture(string hand, string shoulder, int turn)
    {
        if (_skeleton.Data.FindBone(hand) is not (var bone and >= 0) || _skeleton.Data.FindBone(shoulder) is not (var joint and >= 0))
            return;
        var (rest, at) = (_skeleton.Data.Bones[bone].Rest, _skeleton.Data.Bones[joint].Rest);
        var round = _time / GestureSeconds;
        var share = (int)round % 2 == turn ? MathF.Min(1, round % 1 / RaisedShare) : 0;
        var raised = MathF.Pow(MathF.Sin(share * MathF.PI), 0.7f) * _will * _free;
        // Beside the chest, palm to whoever listens.
        var goal = new Vector2(at.X + (MathF.Sign(at.X) * (46 + (_stress * 16))), at.Y - 22 + (_stress * 20));
        _skeleton.Stir(bone, (goal.X - rest.X) * raised, (goal.Y - rest.Y) * raised);
    }

    private void Stir(string name, float? y = null, float? turn = null)
    {
        if (_skeleton.Data.FindBone(name) is var bone and >= 0)
            _skeleton.Stir(bone, y: y, turn: turn);
    }
}
