namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>The child finds the longest or the shortest thing, and then sees how long each one is.</summary>
public class MM646_Stage1 : MostOrLeastStage<MM646_MeasurementObject>
{
    private const float SignAbove = 64, SignRoom = 40, RulerApart = 40, DrawnEachSecond = 600, Half = Screen.Height / 2;

    /// <summary>Where the ruler stands, and after it the things, from the left; and the height on which all of them stand.</summary>
    public float startX, startY;
    public float[] spawnXPositions = [];

    /// <summary>How large a centimetre is.</summary>
    public float unit;

    /// <summary>Half the height of what is seen while things are measured, at least.</summary>
    public float nearest = 280;

    public Ruler ruler = null!;

    /// <summary>The line on which all stand.</summary>
    public Node base0Line = null!;

    /// <summary>A line for each thing that is shown.</summary>
    public LevelLine[] displayLines = [];

    public ParticleSystem correctParticle = null!;

    /// <summary>The key of what is said before the question.</summary>
    public string opening = "";

    protected override void OnCreate()
    {
        base.OnCreate();
        base0Line.LocalScale = new(0, 1, 1);
    }

    /// <summary>What happens between the first word and the question.</summary>
    protected virtual Task Prepare() => Task.CompletedTask;

    protected override void React(bool isRight) => SoundLoader.PlaySfxFromKey(isRight ? MM646_SoundKey.mm646_right_stage1_2 : MM646_SoundKey.mm646_wrong_stage1_2);

    protected override async Task Run()
    {
        foreach (var (thing, x) in Showing.Zip(spawnXPositions))
            thing.Node.LocalPosition = new(x, startY, 0);
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_line);
        await base0Line.ScaleTo(Vector3.One, 1).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_pung);
        PopUp(Showing.Select(static thing => thing.Node));
        await Pause(0.5f);
        await Say(opening);
        await Prepare();
        await Find();
        await Pause(1);
        await Measure();
        await Compare();
        CompleteStage();
    }

    /// <summary>The ruler goes from one to the next, and tells how long it is.</summary>
    private async Task Measure()
    {
        var camera = Game.Screen.MainCamera!;
        var home = ruler.Node.LocalPosition;
        // From the ground up to the highest sign, below the stars.
        var near = System.Math.Clamp((startY + (Showing.Max(static thing => thing.length) * unit) + SignAbove + SignRoom + Half) / 1.8f, nearest, Half);
        foreach (var (thing, line) in Showing.Zip(displayLines))
        {
            var place = thing.Node.LocalPosition.AsVector2();
            var beside = new Vector2(place.X - (thing.Node.Get<BoxCollider>()!.Size.X / 2) - RulerApart, startY);
            ruler.Node.MoveLocalXTo(beside.X, 0.8f).Ease(Ease.InOutQuad);
            // Never so far aside that one sees past the edge of the room.
            var room = MathF.Max(0, (Backdrop.Width / 2) - (near * Game.Screen.Aspect));
            await camera.GoTo(new(new(System.Math.Clamp(place.X, -room, room), near - Half), near)).Finished(Visit);
            SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_dot_line);
            ruler.Glow(thing.length);
            await line.Draw(beside + new Vector2(0, thing.length * unit), place.X - beside.X + 90, 0.6f, Visit);
            Tell(thing, line);
            await Say(thing.line);
            await Pause(0.5f);
            ruler.Glow(-1);
        }
        foreach (var line in displayLines)
            line.Clear();
        ruler.Node.MoveLocalXTo(home.X, 0.8f);
        await camera.GoTo(new(Vector2.Zero)).Finished(Visit);
    }

    /// <summary>All lines begin at the ruler now, so that one sees which is the highest.</summary>
    private async Task Compare()
    {
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_dot_line);
        await Task.WhenAll(Showing.Zip(displayLines, Draw));
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_right_particle);
        correctParticle.PlayOnce(Correct.Node.Position + new Vector3(0, Correct.length * unit, 0));
        await Explain(Of(closing), Correct.Node);
        await Pause(0.5f);

        // The nearest one is there first.
        async Task Draw(MM646_MeasurementObject thing, LevelLine line)
        {
            var length = thing.Node.LocalPosition.X - startX + 90;
            await line.Draw(new(startX, startY + (thing.length * unit)), length, length / DrawnEachSecond, Visit);
            Tell(thing, line);
        }
    }

    private void Tell(MM646_MeasurementObject thing, LevelLine line) =>
        line.Tell(Measures.Length(thing.length), new(thing.Node.LocalPosition.X, startY + (thing.length * unit) + SignAbove));
}
