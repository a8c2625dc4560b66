using Tovana.Contents.Logic.LD410.Script;
using Tovana.Modules.Common.Sequences;
using Tovana.Modules.Doorways;

namespace Tovana.Contents.Logic.LD410;

/// <summary>Somebody comes into the bathroom and looks for its own things. With what the child finds it washes, and goes again.</summary>
public sealed class LD410_Stage : RequestStage
{
    private const int Strokes = 3;
    private const float StrokeSeconds = 1.2f;

    public Doorway door = null!;

    private ParticleSystem _foam = null!;
    private Vector2 _place;

    internal Washing Washing { get; set; } = null!;

    protected override RequestSounds Sounds { get; } =
        new(LD410_SoundKey.bubble, LD410_SoundKey.example, LD410_SoundKey.fail, LD410_SoundKey.take, LD410_SoundKey.right);

    protected override void OnCreate()
    {
        base.OnCreate();
        _foam = Node.Effect(Particles.Bubbles with { Area = new(120, 0), Rate = 16, Size = (18, 54), Life = (0.8f, 1.4f) }, order: 45);
        _place = new(hero.Node.LocalPosition.X, hero.Node.LocalPosition.Y);
        door.Put(hero);
    }

    protected override async Task Come()
    {
        SoundLoader.PlaySfxFromKey(LD410_SoundKey.door);
        await door.Open();
        await door.Leave(hero, _place);
        await base.Come();
    }

    protected override async Task Enjoy(Node choice)
    {
        for (var i = 0; i < Strokes; i++)
        {
            SoundLoader.PlaySfxFromKey(Washing.Sound);
            if (Washing.Bone is { } bone)
                _foam.PlayOnce(hero.Bone(bone).Position, StrokeSeconds);
            Act(Washing.Movement);
            await Pause(StrokeSeconds);
        }
        await base.Enjoy(choice);
    }

    protected override async Task Leave()
    {
        await door.Enter(hero);
        SoundLoader.PlaySfxFromKey(LD410_SoundKey.door);
        await door.Close();
    }
}
