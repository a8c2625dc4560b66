namespace Tovana.Contents.Math.Notes;

/// <summary>Something that sounds when it is touched. It counts ten or one.</summary>
public sealed class Note : Component
{
    private const float BobWay = 20, BobSeconds = 1.26f;

    /// <summary>How it looks before and after it was touched.</summary>
    public Node quizRoot = null!, colorRoot = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>Sparkles from when the number is complete.</summary>
    public ParticleSystem endEffect = null!;

    /// <summary>Shines around the one that comes next, once it was pointed out.</summary>
    public Node ring = null!;

    /// <summary>The key of its tone.</summary>
    public string sound = "";

    private double _ringsUntil;

    public bool IsDone { get; private set; }

    /// <summary>Sounds, whether it counts or not, but never into its own tone.</summary>
    public void Sound()
    {
        if (Game.Clock.Time >= _ringsUntil)
            _ringsUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(sound);
        Node.Pulse(1.1f);
    }

    /// <summary>It has counted, and has its colours from now on.</summary>
    public void Solve()
    {
        (IsDone, quizRoot.IsSwitchedOn, colorRoot.IsSwitchedOn, ring.IsSwitchedOn) = (true, false, true, false);
        colorRoot.PopUp(0.5f, from: 0.3f);
        clearEffect.PlayOnce(seconds: 1);
    }

    /// <summary>"Touch me!"</summary>
    public void PointOut()
    {
        ring.IsSwitchedOn = true;
        Node.Pulse(1.3f, 1);
    }

    public void Bob()
    {
        endEffect.PlayOnce();
        Node.MoveLocalYTo(Node.LocalPosition.Y - BobWay, BobSeconds).Ease(Ease.Linear).BackAndForth(-1);
    }

    protected override void OnCreate() => colorRoot.IsSwitchedOn = ring.IsSwitchedOn = false;
}
