/*
 * Builds the drone with its hose, shadow and water, and moves it when a run fails or a fire is
 * reached. Add creates the parts and hands them to the component, which keeps them for later
 * calls. Fail starts a delayed landing in which drone and shadow move by the same amount in
 * opposite directions. ResetObject has to stop that landing before it puts the shadow back.
 */
namespace Tovana.Contents.Coding.C0666;

/// <summary>A drone with a hose. Its shadow tells above which roof it is.</summary>
public sealed class C0666_Drone : RoutineVehicle
{
    /// <summary>How long water comes.</summary>
    public const float SpraySeconds = 2;

    private const float LandAfter = 0.5f, LandSeconds = 0.5f, ShadowBelow = 0.26f, LandsBelow = 0.14f;
    private const int Order = 30;

    /// <summary>Of a cell, the width of all four rotors.</summary>
    private const float Share = 0.92f, Width = 450;

    private static readonly Picture s_shadow = Picture.Draw("shadow of a drone", 200, 70, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(200, 70))), Colors.Shadow));

    private ParticleSystem _water = null!;
    private Node _shadow = null!;
    private float _cell;
    private Sequence? _landing;

    public static C0666_Drone Add(Node stage, float cell)
    {
        // With a cell of 100 the scale is 100 * 0.92 / 450, about 0.204, so the 450 wide rotors
        // fill 92 of the cell.
        var drone = stage.Figure(Vehicles.Get("drone"), default, cell * Share / Width, Order);
        drone.Skeleton.SetAttachment("tool", "hose");
        var shadow = drone.Node.Picture(s_shadow, new(0, -cell * ShadowBelow), cell * 0.16f, order: 12).Node;
        return drone.Node.Add<C0666_Drone>(own =>
        {
            (own.figure, own.engine, own.skid) = (drone, C0666_SoundKey.e1062_helicopter, C0666_SoundKey.c0362_11_fail_02);
            (own._shadow, own._cell) = (shadow, cell);
            // The water belongs to the stage and not to the drone's node, so Spray has to say
            // where it starts each time.
            own._water = stage.Effect(Particles.Sprinkler with
            {
                Loops = false,
                Duration = SpraySeconds,
                Rate = 70,
                Area = default,
                Direction = 24,
                Spread = 16,
                Speed = (cell * 2.2f, cell * 2.8f),
                Gravity = cell * 6,
                Size = (cell * 0.14f, cell * 0.26f),
                Life = (0.28f, 0.36f),
            });
        });
    }

    /// <summary>Comes down onto the roof, nearer to its shadow.</summary>
    public override void Fail()
    {
        base.Fail();
        var way = new Vector3(0, _cell * LandsBelow, 0);
        // The shadow hangs on the drone's node and would sink with it; the opposite local move
        // counters that. With a cell of 100 the drone sinks by 14 while the shadow's local y goes
        // from -26 to -12.
        _landing = new Sequence(Node)
            .With(Node.MoveTo(Node.Position - way, LandSeconds))
            .With(_shadow.MoveLocalTo(_shadow.LocalPosition + way, LandSeconds));
        _landing.Delay = LandAfter;
    }

    /// <summary>Up in the air again.</summary>
    public override void ResetObject()
    {
        // A landing that still runs would go on moving the shadow after the next line. Before the
        // first failure there is none, hence the null check.
        _landing?.Kill();
        _shadow.LocalPosition = new(0, -_cell * ShadowBelow, 0);
        base.ResetObject();
    }

    /// <summary>Hovers, and lets the water out.</summary>
    public void Spray()
    {
        Stop();
        SoundLoader.PlaySfxFromKey(C0666_SoundKey.c0362_04_waterfall);
        _water.PlayOnce(figure.Bone("tip").Position);
    }
}
