/*
 * Plays a round of hopping back in which a line grows behind the hero during a hop and is gone
 * after landing, and which ends with an effect, the eaten prize and the base class's own finish.
 */
using Tovana.Contents.Math.HopsBack;

namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Somebody hops back over shells to something tasty that was left behind.</summary>
public sealed class MO660_Stage1 : HopBackStage
{
    private const float HopSeconds = 0.8f, Thickness = 9;

    public ParticleSystem clearEffect = null!;

    protected override bool KeepsMistakes => false;

    protected override string RightKey => SumHops_SoundKey.d0262_04_smalldown;

    protected override string TaskKey => MO660_SoundKey.Back.Of(From - To);

    /// <summary>The arc is drawn by whoever hops.</summary>
    protected override async Task Leap(Island next)
    {
        var trail = new Node("trail", Node).Add<LineRenderer>(line =>
            (line.StartWidth, line.EndWidth, line.Color, line.SortingLayer, line.SortingOrder) = (Thickness, Thickness, Line.Color, SortingLayers.Object, hero.Figure.SortingOrder - 1));
        var way = new List<Vector3>();
        // The tween's value is ignored; it only serves as a clock that adds the hero's position
        // over the same time as the hop below, so both must keep using HopSeconds.
        Tween.Between(0, 1, HopSeconds, _ =>
        {
            way.Add(hero.Node.Position);
            trail.SetPoints([.. way]);
        }).On(trail.Node);
        await Leap(next, HopSeconds);
        trail.Node.Destroy();
    }

    protected override async Task Finish()
    {
        HideHops();
        clearEffect.PlayOnce(hero.Node.Position);
        await EatPrize();
        await base.Finish();
    }
}
