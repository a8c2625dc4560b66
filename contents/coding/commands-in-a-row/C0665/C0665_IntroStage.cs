/*
 * Gives the projection the outline of the building and darkens the wall in 0 seconds, so the
 * painting falls on a front that is already dark.
 */
namespace Tovana.Contents.Coding.C0665;

/// <summary>Somebody paints stars, and they shine on a theatre.</summary>
public sealed class C0665_IntroStage : PaintingFilm
{
    public C0665_Building building = null!;
    public Projection light = null!;

    protected override Vector3 Goal => building.Node.Position;

    protected override void Prepare()
    {
        light.Front = building.Front;
        building.Darken(0);
    }

    protected override void Show(Picture painting) => light.Show(painting);
}
