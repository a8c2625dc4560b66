namespace Tovana.Contents.Coding.C0863;

/// <summary>The sports ground from near: the dog runs up, does its trick slowly, so that one can admire it, and barks.</summary>
public sealed class C0863StageOutroCutScene : Component
{
    /// <summary>Where all stands.</summary>
    public const float Ground = -370;

    private const float Pace = 640, Start = -1150;
    private const int DogOrder = 15;

    /// <summary>How fast all is at the moment that counts.</summary>
    public float speedRatio = 0.5f;

    private SkeletonRenderer _dog = null!;
    private DogCourse _course = null!;
    private Trick _trick = null!;
    private Noise _noise = null!;

    internal static C0863StageOutroCutScene Add(Node arena, Trick trick, SkeletonData dog)
    {
        var course = DogCourse.Add(arena, trick.Obstacle, new(0, Ground), DogOrder);
        var figure = arena.Figure(dog, new(Start, Ground), order: DogOrder, height: 210);
        arena.IsSwitchedOn = false;
        return arena.Add<C0863StageOutroCutScene>(own => (own._dog, own._course, own._trick, own._noise) = (figure, course, trick, arena.Add<Noise>()));
    }

    /// <summary>The dog comes, and all people are excited.</summary>
    public async Task RunUp(CancellationToken token)
    {
        _noise.Begin(C0863_SoundKey.C0863Noise1St);
        _dog.State.Set(0, "run", loop: true);
        await _course.Pass(_dog, Pace, token, .._trick.Moment);
        await _noise.Fade(token);
    }

    public async Task Show(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(_trick.Sound);
        _dog.State.TimeScale = speedRatio;
        await _course.Pass(_dog, Pace * speedRatio, token, _trick.Moment..);
        _dog.State.TimeScale = 1;
        _dog.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863PawnBark);
    }
}
