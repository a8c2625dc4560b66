namespace Tovana.Contents.Social.SE613;

/// <summary>Four rides at the fair. At first one friend likes only one of two cups; later each likes two of three, and there are two ways to share.</summary>
public sealed class SE613Scene : Lecture
{
    private const float Ground = -205, RidersAt = 380, RidersApart = 268, TicketsAt = -410, TicketsApart = 290, CarouselSize = 0.55f;
    private const int CarouselOrder = 5, RiderOrder = 30, TicketOrder = 60;

    private static readonly Vector2 s_carousel = new(-480, 60);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9B8D3));
        scene.Stage<SE613_Stage>(stage =>
        {
            SetUp(stage, Backdrops.AmusementPark, [Colors.Red, Colors.Blue],
                (Cast.Vezez, [Colors.Red, Colors.Blue], (SE613_SoundKey.wish_0_0, ["", SE613_SoundKey.first_0_0], "")),
                (Cast.Vezo, [Colors.Blue], (SE613_SoundKey.wish_0_1, [], SE613_SoundKey.no_0_1)));
            (stage.task, stage.polite, stage.end) = (SE613_SoundKey.task_0, (stage.riders[0], SE613_SoundKey.polite_0), SE613_SoundKey.end_0);
        });
        scene.Stage<SE613_Stage>(stage =>
        {
            SetUp(stage, Backdrops.Meadow.In(Season.Spring), [Colors.Yellow, Colors.Purple],
                (Cast.Vovev, [Colors.Yellow], (SE613_SoundKey.wish_1_0, [], SE613_SoundKey.no_1_0)),
                (Cast.Dozo, [Colors.Yellow, Colors.Purple], (SE613_SoundKey.wish_1_1, [SE613_SoundKey.first_1_1, ""], "")));
            (stage.task, stage.polite, stage.end) = (SE613_SoundKey.task_1, (stage.riders[1], SE613_SoundKey.polite_1), SE613_SoundKey.end_1);
        });
        scene.Stage<SE613_Stage>(stage =>
        {
            SetUp(stage, Backdrops.FairyLand, [Colors.Pink, Colors.Blue, Colors.Yellow],
                (Cast.Dozo, [Colors.Blue, Colors.Yellow], (SE613_SoundKey.wish_2_0, [SE613_SoundKey.dozo_not_blue, SE613_SoundKey.dozo_not_yellow], SE613_SoundKey.no_2_0)),
                (Cast.Zerodavi, [Colors.Pink, Colors.Blue], (SE613_SoundKey.wish_2_1, [SE613_SoundKey.zerodavi_not_pink, SE613_SoundKey.zerodavi_not_blue], SE613_SoundKey.no_2_1)),
                (Cast.Vezez, [Colors.Yellow, Colors.Pink], (SE613_SoundKey.wish_2_2, [SE613_SoundKey.vezez_not_yellow, SE613_SoundKey.vezez_not_pink], SE613_SoundKey.no_2_2)));
            (stage.task, stage.polite, stage.end) = (SE613_SoundKey.task_2, (stage.riders[2], SE613_SoundKey.polite_2), SE613_SoundKey.end_2);
        });
        scene.Stage<SE613_Stage>(stage =>
        {
            SetUp(stage, Backdrops.AmusementPark.At(Daytime.Evening), [Colors.Green, Colors.Orange, Colors.Purple],
                (Cast.Bimo, [Colors.Green, Colors.Purple], (SE613_SoundKey.wish_3_0, [SE613_SoundKey.bimo_not_green, SE613_SoundKey.bimo_not_purple], SE613_SoundKey.no_3_0)),
                (Cast.Vezo, [Colors.Orange, Colors.Green], (SE613_SoundKey.wish_3_1, [SE613_SoundKey.vezo_not_orange, SE613_SoundKey.vezo_not_green], SE613_SoundKey.no_3_1)),
                (Cast.Vovev, [Colors.Purple, Colors.Orange], (SE613_SoundKey.wish_3_2, [SE613_SoundKey.vovev_not_purple, SE613_SoundKey.vovev_not_orange], SE613_SoundKey.no_3_2)));
            (stage.task, stage.polite, stage.end) = (SE613_SoundKey.task_3, (stage.riders[0], SE613_SoundKey.polite_3), SE613_SoundKey.end_3);
        });
    }

    private static void SetUp(SE613_Stage stage, Backdrop where, Color[] cups, params (SkeletonData Who, Color[] Likes, (string Wish, string[] YouFirst, string No) Lines)[] riders)
    {
        where.AddTo(stage.Node);
        stage.carousel = stage.Node.Carousel(cups.Length, s_carousel, order: CarouselOrder, colors: cups);
        stage.carousel.Node.LocalScale = new(CarouselSize);
        stage.riders = [.. riders.Zip(Arrange.Row(riders.Length, RidersApart), (rider, spot) =>
            SE613_Rider.Add(stage.Node, rider.Who, rider.Likes, rider.Lines, spot + new Vector2(RidersAt, Ground), RiderOrder))];
        stage.tickets = [.. cups.Zip(Arrange.Row(cups.Length, TicketsApart), (cup, spot) => SE613_Ticket.Add(stage.Node, cup, spot + new Vector2(0, TicketsAt), TicketOrder))];
    }
}
