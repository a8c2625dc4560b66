using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Moves a figure's lips while its line is heard, whatever else it does.</summary>
public sealed class Lips : Component
{
    private const string Mouth = "mouth";
    private const float Shape = 0.12f;

    /// <summary>An uneven rhythm, as words have it.</summary>
    private static readonly string[] s_shapes = ["talk", "chew", "talk", "round", "smile", "talk", "round", "chew", "laugh", "smile"];

    private ISkeletonView? _figure;
    private Attachment? _before;
    private SoundClip? _line;
    private float _time, _length;

    /// <summary>
    /// Finds who says this line: all of that name, or else the one nearest to the middle of the picture who has such a voice.
    /// </summary>
    public static void Move(Speaker speaker, SoundClip line)
    {
        var figures = Game.Current.Scenes.FindAll<ISkeletonView>(Among.Active)
            .Where(figure => figure.Skeleton.FindSlot(Mouth) is not null && Voice.Of(figure) == speaker).ToArray();
        if (speaker >= Speaker.Girl && figures.Length > 1)
        {
            var middle = Game.Current.Screen.MainCameras.FirstOrDefault()?.Node.Position ?? Vector3.Zero;
            figures = [figures.MinBy(figure => Math.Abs(figure.Node.Position.X - middle.X))!];
        }
        foreach (var figure in figures)
            Move(figure, line);
    }

    /// <summary>Lets this one say it, if it has a mouth.</summary>
    public static void Move(ISkeletonView figure, SoundClip line)
    {
        if (figure.Skeleton.FindSlot(Mouth) is not null)
            (figure.Node.Get<Lips>() ?? figure.Node.Add<Lips>()).Say(figure, line);
    }

    protected override void OnLateUpdate()
    {
        if (_figure is null)
            return;
        _time += Game.Clock.Step;
        var (sound, mouth) = (SoundManager.Instance, _figure.Skeleton.FindSlot(Mouth)!);
        var isOver = _time >= _length || sound.Line != _line;
        // After the animations of the frame, which have a mouth of their own. One that shows none has its reason: from behind there is nothing to see.
        if (mouth is { Attachment: null, IsDressedByCode: false })
            _before = null;
        else if (!isOver && sound.IsPlayingNar)
            _figure.Skeleton.SetAttachment(Mouth, s_shapes[(int)(_time / Shape) % s_shapes.Length]);
        else if (_before is not null)
            mouth.Attachment = _before;
        else
            mouth.Undress();
        if (isOver)
            _figure = null;
    }

    private void Say(ISkeletonView figure, SoundClip line)
    {
        // The smile of an animation ends with it, however long the line is.
        if (_figure is null)
            _before = figure.Skeleton.FindSlot(Mouth) is { IsDressedByCode: true } mouth ? mouth.Attachment : null;
        (_figure, _line, _time, _length) = (figure, line, 0, line.Length);
    }
}
