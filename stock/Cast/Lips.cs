namespace Tovana.Stock;

/// <summary>Moves a figure's lips while it speaks, whatever else it does.</summary>
public sealed class Lips : Component
{
    private const float ShapeSeconds = 0.12f;

    /// <summary>An uneven rhythm, as words have it.</summary>
    private static readonly string[] s_shapes = ["talk", "chew", "talk", "round", "smile", "talk", "round", "chew", "laugh", "smile"];

    private Skeleton _figure = null!;
    private Slot _mouth = null!;
    private Attachment? _before;
    private float _time;
    private bool _isDressed;

    /// <summary>Whether it speaks now. The smile of an animation comes back when it is silent.</summary>
    public bool Speak
    {
        get;
        set
        {
            if (value && !field)
                _time = 0;
            field = value;
        }
    }

    /// <summary>Whether somebody else speaks now: who laughs does it with a closed mouth, so that one sees who speaks.</summary>
    public bool Listen { get; set; }

    /// <summary>The lips of a figure; null where it has none.</summary>
    public static Lips? Of(ISkeletonView figure)
    {
        if (figure.Skeleton.FindSlot(HeadJoint.Mouth) is not { } mouth)
            return null;
        var lips = figure.Node.GetOrAdd<Lips>();
        (lips._figure, lips._mouth) = (figure.Skeleton, mouth);
        return lips;
    }

    /// <summary>After the animations of the frame, which have a mouth of their own. One that shows none has its reason: from behind there is nothing to see.</summary>
    protected override void OnLateUpdate()
    {
        var isSeen = _mouth is not { Attachment: null, IsDressedByCode: false };
        if (Speak && isSeen)
        {
            if (!_isDressed)
                (_before, _isDressed) = (_mouth.IsDressedByCode ? _mouth.Attachment : null, true);
            _figure.SetAttachment(HeadJoint.Mouth, s_shapes[(int)(_time / ShapeSeconds) % s_shapes.Length]);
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
        _time += Game.Clock.Step;
    }
}
