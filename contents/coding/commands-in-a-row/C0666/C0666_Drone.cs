namespace Tovana.Contents.Coding.C0666;

/// <summary>A drone with a hose. Its shadow tells above which roof it is.</summary>
public sealed class C0666_Drone : RoutineVehicle
{
    /// <summary>How long water comes.</summary>
    public const float SpraySeconds = 1.2f;

    private const int Order = 30;

    /// <summary>Of a cell, the width of all four rotors.</summary>
    private const float Share = 0.92f, Width = 450;

    private static readonly Picture s_shadow = Picture.Draw("shadow of a drone", 200, 70, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(200, 70))), Colors.Shadow));

    private ParticleSystem _water = null!;

    public static C0666_Drone Add(Node stage, float cell)
    {
        var drone = stage.Figure(Vehicles.Get("drone"), default, cell * Share / Width, Order);
        drone.Skeleton.SetAttachment("tool", "hose");
        drone.Node.Picture(s_shadow, new(0, -cell * 0.26f), cell * 0.16f, order: 12);
        return drone.Node.Add<C0666_Drone>(own =>
        {
            (own.figure, own.engine, own.skid) = (drone, C0666_SoundKey.e1062_helicopter, C0666_SoundKey.c0362_11_fail_02);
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

    /// <summary>Hovers, and lets the water out.</summary>
    public void Spray()
    {
        Stop();
        SoundLoader.PlaySfxFromKey(C0666_SoundKey.c0362_04_waterfall);
        _water.PlayOnce(figure.Bone("tip").Position);
    }
}
