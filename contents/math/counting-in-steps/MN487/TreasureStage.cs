using Tovana.Contents.Math.MN481;

namespace Tovana.Contents.Math.MN487;

/// <summary>The dots lead far into the land, to a treasure. Somebody walks after the finger, and the view goes along.</summary>
public abstract class TreasureStage : MN481_BaseStage
{
    private const float AheadOfStart = 670, OpenSeconds = 1.3f;

    public Walker walker = null!;
    public TreasureBox box = null!;
    public ParticleSystem stageClear = null!;

    private int _arrived;

    protected override float OrthoSizeTarget => Screen.Height / 2;

    protected override bool IsEndless => true;

    protected override bool ShowsFirstGoal => true;

    /// <summary>The key of the sound with which the chest opens.</summary>
    protected abstract string Opening { get; }

    /// <summary>Whoever comes sees first where the way ends.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        Camera.Node.Position = Camera.Node.Position with { X = box.Node.Position.X - 300 };
    }

    protected override async Task Open()
    {
        foreach (var line in lines.Opening)
        {
            var seconds = SoundLoader.PlayFromKey(line);
            if (line == lines.Opening[^1])
                CameraMove(seconds);
            await Pause(seconds);
        }
        // Now one sees who wants to go there.
        await Pause(character.Call(Cry.Hello));
    }

    /// <summary>The whole way to the next goal is seen at once.</summary>
    protected override Vector2 ViewOf(PathDot current) => new(PlaceOf(dotController.Dots[dotController.targetNumberIndex - dotController.step]).X + AheadOfStart, 0);

    protected override void Follow(PathDot dot)
    {
        walker.PlayMove([.. dotController.Dots.Skip(_arrived + 1).Take(dot.index - _arrived)]);
        _arrived = dot.index;
    }

    protected override async Task CountGoals()
    {
        Travel(new(box.Node.Position.X - 150, 0), OrthoSizeTarget, 0.8f);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(Opening);
        box.PlayOpen();
        await Pause(OpenSeconds);
        PathDot[] goals = [.. Goals];
        var seconds = SoundLoader.PlayFromKey(lines.Clear) / goals.Length;
        for (var i = 0; i < goals.Length; i++)
        {
            box.Throw(goals[i].number, i, goals.Length);
            await Pause(seconds);
        }
    }

    protected override async Task Finish()
    {
        character.State.Set(0, "clear", loop: true);
        stageClear.PlayOnce(box.Node.Position + new Vector3(0, 300, 0));
        await Say(lines.Finale);
        await Pause(MathF.Max(1, character.Call(Cry.Joy)));
    }
}
