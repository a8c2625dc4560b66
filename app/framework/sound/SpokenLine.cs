using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Moves the lips of whoever says the line that is heard, also in a film that runs behind the game.</summary>
public sealed class SpokenLine : Component
{
    private readonly List<Lips> _lips = [];

    /// <summary>The films that run, and the world of each in which the speaker was looked for: with each round it is another one.</summary>
    private readonly List<(VideoPlayer Film, Game? World)> _films = [];

    private Speaker _speaker;
    private SoundClip? _line;
    private float _time;

    /// <summary>
    /// Finds who says this line: all of that name, or else the one nearest to the middle of the picture who has such a voice.
    /// </summary>
    public static void MoveLips(Speaker speaker, SoundClip line)
    {
        var spoken = Begin(line);
        spoken._speaker = speaker;
        spoken.Add(Game.Current);
        spoken.Look(spoken._lips is [var only] ? only.Node : null);
        spoken._films.AddRange(Game.Current.Scenes.FindAll<VideoPlayer>(Among.Active).Where(static film => film.IsPlaying).Select(static film => (film, (Game?)null)));
    }

    /// <summary>Lets this one say it, if it has a mouth.</summary>
    public static void MoveLips(ISkeletonView figure, SoundClip line)
    {
        if (Lips.Of(figure) is not { } lips)
            return;
        var spoken = Begin(line);
        spoken._lips.Add(lips);
        spoken.Look(lips.Node);
    }

    protected override void OnUpdate()
    {
        if (_line is null)
            return;
        _time += Game.Clock.Step;
        var sound = SoundManager.Instance;
        if (_time >= _line.Length || sound.Line != _line)
        {
            End();
            return;
        }
        for (var i = 0; i < _films.Count; i++)
            if (_films[i] is ({ IsAlive: true, World: { } world } film, var known) && world != known)
            {
                _films[i] = (film, world);
                Add(world);
            }
        foreach (var lips in _lips)
            if (sound.IsPlayingNar)
                lips.Say(_line, sound.Heard);
            else
                lips.Hush();
    }

    /// <summary>Only one line is heard at a time, so it ends the one before.</summary>
    private static SpokenLine Begin(SoundClip line)
    {
        var spoken = SoundManager.Instance.Node.GetOrAdd<SpokenLine>();
        spoken.End();
        (spoken._line, spoken._time) = (line, 0);
        return spoken;
    }

    private void End()
    {
        foreach (var lips in _lips)
            lips.Hush();
        _lips.Clear();
        _films.Clear();
        _line = null;
        Look(null);
    }

    /// <summary>All others look at whoever speaks.</summary>
    private void Look(Node? speaker) => Game.Services.Get<Attention>().Speaker = speaker;

    private void Add(Game world)
    {
        using var there = world.Enter();
        var lips = world.Scenes.FindAll<ISkeletonView>(Among.Active).Where(figure => Voice.Of(figure) == _speaker).Select(Lips.Of).OfType<Lips>().ToArray();
        if (_speaker >= Speaker.Girl && lips.Length > 1)
        {
            var middle = world.Screen.MainCameras.FirstOrDefault()?.Node.Position ?? Vector3.Zero;
            lips = [lips.MinBy(one => Math.Abs(one.Node.Position.X - middle.X))!];
        }
        _lips.AddRange(lips);
    }
}
