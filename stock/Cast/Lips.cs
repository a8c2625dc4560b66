namespace Tovana.Stock;

/// <summary>Moves a figure's lips while it speaks, whatever else it does. They follow its voice, and so does its body.</summary>
public sealed class Lips : Component
{
    private const float ShapeSeconds = 0.1f;

    /// <summary>What is softer is no voice yet; and how much of the loudest syllable is remembered from one shape to the next, since a voice sinks towards the end.</summary>
    private const float Silence = 0.003f, Memory = 0.99f;

    /// <summary>An uneven rhythm, as words have it, for a voice that isn't there yet.</summary>
    private static readonly float[] s_rhythm = [0.6f, 0.3f, 0.7f, 0.5f, 0.1f, 0.6f, 0.9f, 0.3f, 0.8f, 0.1f];

    /// <summary>What the mouth does, one after the other, up to this share of the loudest syllable: it is closed in a pause.</summary>
    private static readonly (float Loudness, string[] Shapes)[] s_shapes =
        [(0.13f, ["smile"]), (0.35f, ["chew", "round"]), (0.7f, ["talk", "chew", "round"]), (float.MaxValue, ["talk", "laugh"])];

    private Skeleton _figure = null!;
    private Slot _mouth = null!;
    private SpeakingBody _body = null!;

    /// <summary>What its mouth showed by code before it spoke.</summary>
    private Attachment? _before;
    private bool _isDressed;

    /// <summary>What it says now, and how many seconds of that are over.</summary>
    private SoundClip? _line;
    private float _time;

    private string _shape = "smile";
    private float _nextShape, _loudest, _stress;
    private int _count;

    /// <summary>Whether its hands may speak, too. False where they lie on a table, or are shown apart; one that holds something keeps still by itself.</summary>
    public bool HasHandsFree { get; set; } = true;

    /// <summary>Whether somebody else speaks now: who laughs does it with a closed mouth, so that one sees who speaks.</summary>
    public bool Listen { get; set; }

    /// <summary>The lips of a figure; null where it has none.</summary>
    public static Lips? Of(ISkeletonView figure)
    {
        if (figure.Skeleton.FindSlot(HeadJoint.Mouth) is not { } mouth)
            return null;
        var lips = figure.Node.GetOrAdd<Lips>();
        if (lips._figure != figure.Skeleton)
            (lips._figure, lips._mouth, lips._body) = (figure.Skeleton, mouth, new SpeakingBody(figure));
        return lips;
    }

    /// <summary>Says a line from this second on, until <see cref="Hush"/>. Whoever hears how far it is tells that again and again.</summary>
    public void Say(SoundClip line, float time = 0)
    {
        if (_line != line)
            (_line, _nextShape, _loudest) = (line, time, 0);
        _time = time;
    }

    /// <summary>The smile of an animation comes back.</summary>
    public void Hush() => _line = null;

    /// <summary>After the animations of the frame, which have a mouth of their own. One that shows none has its reason: from behind there is nothing to see.</summary>
    protected override void OnLateUpdate()
    {
        var isSeen = _mouth is not { Attachment: null, IsDressedByCode: false };
        if (_line is not null && isSeen)
        {
            if (!_isDressed)
                (_before, _isDressed) = (_mouth.IsDressedByCode ? _mouth.Attachment : null, true);
            if (_time >= _nextShape)
                Articulate(_line);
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
        if (Listen && _line is null && _mouth.Attachment?.Name == "laugh")
            _figure.SetAttachment(HeadJoint.Mouth, "smile");
        _body.Move(_line is not null && isSeen, HasHandsFree, _stress, Game.Clock.Step);
        _time += Game.Clock.Step;
    }

    /// <summary>Opens the mouth as far as the voice is loud now.</summary>
    private void Articulate(SoundClip line)
    {
        _nextShape = _time + ShapeSeconds;
        _count++;
        var loudness = line.LoudnessAt(_time) ?? 0;
        _loudest = MathF.Max(_loudest * Memory, loudness);
        _stress = _loudest > Silence ? loudness / _loudest : s_rhythm[_count % s_rhythm.Length];
        var shapes = Array.Find(s_shapes, kind => _stress < kind.Loudness).Shapes;
        _shape = shapes[_count % shapes.Length];
    }
}
