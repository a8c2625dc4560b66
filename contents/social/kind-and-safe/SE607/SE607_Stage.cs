namespace Tovana.Contents.Social.SE607.Scripts;

/// <summary>Somebody has seen something. The child follows the eyes, and then it lives: it flies, hops or comes down from the shelf.</summary>
public sealed class SE607_Stage : GazeStage
{
    private const float LookSeconds = 0.7f, DeedSeconds = 1.8f;

    public Deed deed = null!;

    protected override (string Thing, string Wrong, string Right) Sounds { get; } = (SE607_SoundKey.appear, SE607_SoundKey.fail, SE607_SoundKey.success_1);

    protected override void OnCreate()
    {
        base.OnCreate();
        choices.ForEach(static choice => BrightEdge.Add(choice));
    }

    protected override async Task Enjoy(Node choice)
    {
        await Pause(LookSeconds);
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(SE607_SoundKey.success_2);
        hero.Feel(Mood.Glad);
        other?.Feel(Mood.Glad);
        if (deed.Becomes is { } next)
        {
            var look = choice.Get<SpriteRenderer>()!;
            look.Sprite = new Sprite(next) { PixelsPerUnit = look.Sprite!.PixelsPerUnit };
        }
        SoundLoader.PlaySfxFromKey(deed.Sound);
        var way = deed.Way * new Vector2(MathF.Sign(choice.Position.X), 1);
        await choice.JumpTo(choice.Position.AsVector2() + way, deed.Leap, DeedSeconds, deed.Leaps).Ease(Ease.Linear).Finished(Visit);
    }
}
