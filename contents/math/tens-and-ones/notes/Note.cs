namespace Tovana.Contents.Math.Notes;

/// <summary>Something that sounds when it is touched. It counts ten or one.</summary>
public sealed class Note : Component
{
    private const float BobWay = 20, BobSeconds = 1.26f;

    /// <summary>How it looks before and after it was touched.</summary>
    public Node quizRoot = null!, colorRoot = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>The key of its tone.</summary>
    public string sound = "";

    public bool IsDone { get; private set; }

    public void Touch()
    {
        SoundLoader.PlaySfxFromKey(sound);
        if (IsDone)
        {
            Node.Pulse(1.1f);
            return;
        }
        (IsDone, quizRoot.IsSwitchedOn, colorRoot.IsSwitchedOn) = (true, false, true);
        colorRoot.PopUp();
        clearEffect.PlayOnce(seconds: 1);
    }

    /// <summary>Dances to the end.</summary>
    public void Bob() => Node.MoveLocalYTo(Node.LocalPosition.Y - BobWay, BobSeconds).Ease(Ease.Linear).BackAndForth(-1);

    protected override void OnCreate() => colorRoot.IsSwitchedOn = false;
}
