namespace Tovana.Contents.Logic.LD415;

/// <summary>A boy has taken a photo of one of his dolls. The child finds out which one it was.</summary>
public sealed class LD415_Stage : RequestStage
{
    private const float CameraHeight = 110, FlashSeconds = 0.3f, GlowSeconds = 0.5f, GlowWidth = 16, SeeSeconds = 3, GoneSeconds = 1, ClickSeconds = 0.3f, PhotoSeconds = 2.2f;

    private static readonly Picture s_camera = Pictures.Get("camera with flash");

    /// <summary>What covers the screen for a moment when the photo is taken.</summary>
    public Node flash = null!;

    private SpriteRenderer _glow = null!;
    private ParticleSystem _paper = null!;

    protected override RequestSounds Sounds { get; } =
        new(LD415_SoundKey.bubble, LD415_SoundKey.example, LD415_SoundKey.touchBad, LD415_SoundKey.touchGood1, LD415_SoundKey.heroGood);

    protected override string WishTouched => LD415_SoundKey.OnlyShown;

    /// <summary>He thinks in several ways.</summary>
    protected override string[] Pondering { get; } = ["curious", "idle2", "point"];

    protected override Vector3 Goal => answers[0].Position;

    protected override void OnCreate()
    {
        base.OnCreate();
        _paper = Node.Effect(Particles.Confetti);
        flash.IsSwitchedOn = false;
        hero.Hold(s_camera, CameraHeight);
        var look = bubble!.Get<SpriteRenderer>()!;
        var edge = look.Sprite!.Picture!.Outline(Colors.Yellow, GlowWidth);
        _glow = bubble.Picture(edge, Vector2.Zero, look.Sprite.Size.Y * edge.Size.Y / look.Sprite.Picture!.Size.Y, look.SortingOrder + 1);
        _glow.Node.IsSwitchedOn = false;
    }

    protected override async Task Come()
    {
        Act("point");
        Say(hi).Forget();
        await Pause(ClickSeconds);
        SoundLoader.PlaySfxFromKey(LD415_SoundKey.cameraFlash);
        flash.IsSwitchedOn = true;
        flash.ExFadeActive(false, FlashSeconds);
        await Pause(PhotoSeconds);
    }

    /// <summary>The doll stays where it is, beside its photo.</summary>
    protected override Task Bring(Node choice)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Flight);
        HideOthers(choice);
        choice.Pulse();
        bubble?.Pulse();
        _paper.PlayOnce();
        _glow.Node.IsSwitchedOn = true;
        _glow.FadeTo(1, GlowSeconds).From(0).BackAndForth(6);
        return Task.CompletedTask;
    }

    /// <summary>He cheers twice. The last doll stays, with its photo.</summary>
    protected override Task Enjoy(Node choice)
    {
        var told = base.Enjoy(choice);
        hero.State.Set(0, "clear");
        hero.State.Add(0, "clear");
        hero.State.Add(0, "idle", loop: true);
        return Task.WhenAll(told, IsLastStage ? Task.CompletedTask : PutAway(choice));
    }

    /// <summary>He is sorry, or shakes his head.</summary>
    protected override Task Wrong(Node choice)
    {
        var isSorry = Game.Random.Chance(0.5f);
        SoundLoader.PlaySfxFromKey(isSorry ? LD415_SoundKey.heroBad1 : LD415_SoundKey.heroBad2);
        var answer = base.Wrong(choice);
        if (!isSorry)
            Act("refusal");
        return answer;
    }

    private async Task PutAway(Node choice)
    {
        await Pause(SeeSeconds);
        choice.ExFadeActive(false, GlowSeconds);
        bubble?.ExFadeActive(false, GlowSeconds);
        await Pause(GoneSeconds);
    }
}
