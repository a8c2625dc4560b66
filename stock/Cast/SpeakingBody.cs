namespace Tovana.Stock;

/// <summary>What head and hands do for whoever speaks: they stress what the voice stresses. Only who stands idle has a hand free for it.</summary>
internal sealed class SpeakingBody(ISkeletonView figure)
{
    private const float Quickness = 7;

    /// <summary>How far the head goes up and down with the voice, and by how many degrees the body sways.</summary>
    private const float Nod = 10, Sway = 2.2f;

    /// <summary>One hand after the other comes up, and rests for a moment.</summary>
    private const float GestureSeconds = 2.2f, RaisedShare = 0.72f;

    /// <summary>How much of its will to speak is as good as none.</summary>
    private const float Least = 0.02f;

    private static readonly (string Hand, string Shoulder)[] s_hands = [("hand", "armR"), ("handL", "armL")];

    private readonly Skeleton _skeleton = figure.Skeleton;
    private readonly bool _keepsStill = HeadJoint.IsAll(figure.Skeleton.Data);

    /// <summary>The seconds since it began to speak.</summary>
    private float _time;

    /// <summary>Each from 0 to 1, and never all at once: how much it speaks, how loud it is, and how free its hands are.</summary>
    private float _will, _stress, _freedom;

    public void Move(bool isSpeaking, bool hasHandsFree, float stress, float seconds)
    {
        if (_keepsStill || (!isSpeaking && _will == 0))
            return;
        var step = MathF.Min(1, Quickness * seconds);
        (_time, _will) = (_will == 0 ? 0 : _time + seconds, float.Lerp(_will, isSpeaking ? 1 : 0, step));
        if (!isSpeaking && _will < Least)
            _will = 0;
        _stress = float.Lerp(_stress, stress, step);
        _freedom = float.Lerp(_freedom, hasHandsFree && MayGesture() ? 1 : 0, step);
        Stir("head", y: (0.4f - _stress) * Nod * _will);
        Stir("body", turn: MathF.Sin(_time * 2.1f) * Sway * _will);
        for (var i = 0; i < s_hands.Length; i++)
            Gesture(s_hands[i].Hand, s_hands[i].Shoulder, i);
    }

    /// <summary>Who looks at something doesn't point elsewhere, who holds something keeps it still, and who is sad tells it quietly.</summary>
    private bool MayGesture() => figure.State.Current()?.Animation?.Name == "idle"
        && figure.Node.Get<Gaze>() is not { Enabled: true }
        && figure.Feels() is not (Mood.Sad or Mood.Crying or Mood.Tired or Mood.Shy)
        && _skeleton.FindSlot(Biped.Held)?.Attachment is null
        && !Array.Exists(s_hands, one => figure.Carries(one.Hand));

    private void Gesture(string hand, string shoulder, int turn)
    {
        if (_skeleton.Data.FindBone(hand) is not (var bone and >= 0) || _skeleton.Data.FindBone(shoulder) is not (var joint and >= 0))
            return;
        var (rest, at) = (_skeleton.Data.Bones[bone].Rest, _skeleton.Data.Bones[joint].Rest);
        var round = _time / GestureSeconds;
        var share = (int)round % s_hands.Length == turn ? MathF.Min(1, round % 1 / RaisedShare) : 0;
        // The sine of a half turn is a hair below 0, which has no such power.
        var raised = MathF.Pow(MathF.Max(0, MathF.Sin(share * MathF.PI)), 0.7f) * _will * _freedom;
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
