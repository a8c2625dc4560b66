namespace Tovana.Stock;

/// <summary>Moves a figure's lips while it speaks, whatever else it does. They follow its voice, and so does its body.</summary>
public sealed class Lips : Component
{
    private const float ShapeSeconds = 0.1f;

    /// <summary>What is softer than this share of the loudest syllable is a pause.</summary>
    private const float Pause = 0.13f, Silence = 0.003f;

    /// <summary>An uneven rhythm, as words have it, for a voice that isn't there yet.</summary>
    private static readonly float[] s_rhythm = [0.6f, 0.3f, 0.7f, 0.5f, 0.1f, 0.6f, 0.9f, 0.3f, 0.8f, 0.1f];

    /// <summary>From a pause to the loudest syllable; one after the other of each kind.</summary>
    private static readonly string[][] s_shapes = [["smile"], ["chew", "round"], ["talk", "chew", "round"], ["talk", "laugh"]];

    private Skeleton _figure = null!;
    private Slot _mouth = null!;
    private SpeakingBody _body = null!;
    private Attachment? _before;
    private SoundClip? _line;
    private string _shape = "smile";
    private float _time, _nextShape, _loudest, _stress;
    private int _shapes;
    private bool _isDressed;

    /// <summary>Whether it speaks now. The smile of an animation comes back when it is silent.</summary>
    public bool Speak
    {
        get;
        set
        {
            if (value && !field)
                (_time, _nextShape, _loudest) = (0, 0, 0);
            field = value;
        }
    }

    /// <summary>Whether its hands may speak, too. False where they lie on a table, or are shown apart.</summary>
    public bool HasHandsFree { get => _body.HasHandsFree; set => _body.HasHandsFree = value; }

    /// <summary>Whether somebody else speaks now: who laughs does it with a closed mouth, so that one sees who speaks.</summary>
    public bool Listen { get; set; }

    /// <summary>The lips of a figure; null where it has none.</summary>
    public static Lips? Of(ISkeletonView figure)
    {
        if (figure.Skeleton.FindSlot(HeadJoint.Mouth) is not { } mouth)
            return null;
        var lips = figure.Node.GetOrAdd<Lips>();
        if (lips._figure != figure.Skeleton)
            lips._body = new SpeakingBody(figure);
        (lips._figure, lips._mouth) = (figure.Skeleton, mouth);
        return lips;
    }

    /// <summary>Says a line until <see cref="Speak"/> is taken back.</summary>
    public void Say(SoundClip line) => (_line, Speak) = (line, true);

    /// <summary>After the animations of the frame, which have a mouth of their own. One that shows none has its reason: from behind there is nothing to see.</summary>
    protected override void OnLateUpdate()
    {
        var isSeen = _mouth is not { Attachment: null, IsDressedByCode: false };
        if (Speak && isSeen)
        {
            if (!_isDressed)
                (_before, _isDressed) = (_mouth.IsDressedByCode ? _mouth.Attachment : null, true);
            if (_time >= _nextShape)
                Articulate();
            _figure.SetAttachment(HeadJoint.Mouth, _shape);
        }
        else if (_isDressed)
        {
            _isDressed = false;
            if (isSeen && _before is not null)
                _mouth.Attachment = _before;
            else if (isSeen)
                _mouth.Undress();
        }
        if (Listen && !Speak && _mouth.Attachment?.Name == "laugh")
            _figure.SetAttachment(HeadJoint.Mouth, "smile");
        _body.Move(Speak && isSeen, _stress, Game.Clock.Step);
        _time += Game.Clock.Step;
    }

    /// <summary>Opens the mouth as far as the voice is loud now.</summary>
    private void Articulate()
    {
        _nextShape = _time + ShapeSeconds;
        _shapes++;
        var loudness = _line?.LoudnessAt(_time) ?? 0;
        _loudest = MathF.Max(_loudest * 0.99f, loudness);
        _stress = _loudest > Silence ? loudness / _loudest : s_rhythm[_shapes % s_rhythm.Length];
        var kind = s_shapes[_stress < Pause ? 0 : _stress < 0.35f ? 1 : _stress < 0.7f ? 2 : 3];
        _shape = kind[_shapes % kind.Length];
    }
}
