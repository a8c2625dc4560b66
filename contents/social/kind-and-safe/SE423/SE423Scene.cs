using Tovana.Contents.Social.SE618;

namespace Tovana.Contents.Social.SE423;

/// <summary>A boy has lost his dad at the fair, and does what helps everywhere.</summary>
public sealed class SE423Scene : SE618Scene
{
    private const float CarouselSize = 0.42f, TurnsASecond = 0.12f, Long = 600, TableHeight = 190, SignHeight = 120;

    private static readonly Vector2 s_carousel = new(640, -100);

    private static readonly Picture s_cup = OpenVehicles.Cup(1, Colors.Red).Front.ToPicture();

    protected override Backdrop Where => Backdrops.AmusementPark;

    protected override People Who => new(Guests.Get("boy"), Guests.Get("father"), Guests.Get("teacher"), Guests.Get("grandfather"), Speaker.Grandpa);

    protected override (StoryPicture Stay, StoryPicture Call, StoryPicture Ask) Mistakes =>
        (StoryPicture.Card(Colors.Blue).Thing("ferris wheel", 70, 215).Friend(Who.Child, -75, doing: "run"),
        StoryPicture.Card(Colors.Purple).Friend(Who.Child, -30, Mood.Shy).Thing("muted speaker", 105, 80, 110),
        StoryPicture.Card(Colors.Pink).Friend(Who.Child, -75, doing: "talk").Thing(s_cup, 80, 80));

    protected override void Furnish(Node stage)
    {
        var carousel = stage.Carousel(4, s_carousel, order: 4);
        carousel.Node.LocalScale = new(CarouselSize);
        carousel.Go(TurnsASecond * Long, Long, Ease.Linear).Forget();
        stage.Picture(Things.Table(Colors.Yellow), new(HelperAt, Far + (TableHeight / 2) - 20), TableHeight, order: 9);
        stage.Picture(Pictures.Get("admission tickets"), new(HelperAt - 120, Far + TableHeight - 10), SignHeight, order: 9);
    }
}
