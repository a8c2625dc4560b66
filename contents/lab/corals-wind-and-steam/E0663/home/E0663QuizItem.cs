namespace Tovana.Contents.Exp.E0663;

/// <summary>A neighbor who sleeps in a rock. Whoever knocks there finds it: it comes out, and stays.</summary>
public sealed class E0663QuizItem : Component
{
    private const float FadeSeconds = 0.5f;

    private bool _clear;

    public SkeletonRenderer figure = null!;

    /// <summary>Shines behind it as soon as it is found.</summary>
    public Node selectImage = null!;
    public ParticleSystem effect = null!;

    /// <summary>The key of what is heard when it has come out.</summary>
    public string clearSoundKey = "";

    /// <summary>The child has touched it. Nothing else counts until it is there.</summary>
    public void ItemClick()
    {
        if (!_clear && Interact.Above(Node) is { CanInteract: true } interact)
            Clear(interact);
    }

    protected override void OnCreate() => figure.Node.IsSwitchedOn = selectImage.IsSwitchedOn = false;

    private void Clear(Interact interact)
    {
        _clear = true;
        interact.CanInteract = false;
        SoundLoader.StopNarration();
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameTouch);
        effect.PlayOnce(figure.Node.Position, FadeSeconds);
        figure.Node.IsSwitchedOn = selectImage.IsSwitchedOn = true;
        figure.State.PlayOnce("clear");
        figure.Node.ExFadeTo(0, 0);
        figure.Node.ExFadeTo(1, FadeSeconds).OnComplete(() =>
        {
            interact.CanInteract = true;
            SoundLoader.PlaySfxFromKey(clearSoundKey);
        });
    }
}
