namespace Tovana.Contents.Exp.E1063;

/// <summary>The whale ship gathers twelve pieces of rubbish. On the shore the child sorts them: plastic, glass and cans.</summary>
[SoundsOf(typeof(DrivingScene)), SoundsOf(typeof(SailingStage))]
public sealed class E1063Scene : MissionScene
{
    private const int Pieces = 12, Behind = 5, Belt = 40, OverAll = 100;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [SortingStory.MoreIsOutThere, SortingStory.ShowsThePhoto, SortingStory.WaitsForAHighFive, SortingStory.Waves];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF5C98B), steps: 5);
        scene.Stage<FilmStage>(static stage =>
        {
            SortingStory.Sea.AddTo(stage.Node);
            stage.films = [SortingStory.MoreIsOutThere];
        });
        scene.Stage<E1063_MoveStage>(static stage =>
        {
            stage.Lay(SortingStory.Sea, [.. Rubbish.Cans.Zip(Rubbish.Plastic, Rubbish.Glass).SelectMany(static kinds => new[] { kinds.First, kinds.Second, kinds.Third }).Take(Pieces)]);
            stage.trashViewUI = E1063_TrashViewUI.Add(stage.Node, Pieces);
        });
        scene.Stage<E1063_ConveyorBeltStage>(Sort);
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.Bay.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Dozo, E1063_SoundKey.kr_E1063_cl_02, E1063_SoundKey.TakeAnother, E1063_SoundKey.PhotoTaken, GlobalStringKeyDefine.E1063PhotoText);
        });
        scene.Stage<E1063_Ending>(static stage =>
        {
            stage.records = 0;
            SortingStory.Shore.AddTo(stage.Node);
            stage.Lay(new(-350, 110), (Color.Rgb(0x6FCF7A), new(330, -40)), faces: (["smiling-face-with-hearts", "star-struck", "relieved-face"], new(0, -405)), height: 560);
            stage.ending = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xF5C98B));
        });
    }

    private static void Sort(E1063_ConveyorBeltStage stage)
    {
        Backdrops.Bay.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        var whale = stage.whaleAni = stage.Node.Ride(OpenVehicles.WhaleShip(), new(-340, -80), 0.6f, Behind);
        stage.Node.Picture(s_surf, new(-340, -78), order: Behind + 1);
        whale.Seat(Cast.Dodu, 0);
        whale.Seat(Cast.Bimo, 1);
        stage.dozoAni = stage.Node.Figure(Cast.Dozo, new(585, -250), order: Behind + 2);
        (stage.slotInEffect, stage.splash) = (stage.Node.Effect(Particles.Twinkle with { Area = new Vector2(110, 110), Size = (40, 80) }), stage.Node.Effect(Particles.Splash));
        stage.puff = stage.Node.Effect(Particles.Puff, order: OverAll);
        stage.belt = stage.Node.Belt(new(0, -420), 2500, Colors.Orange, Belt);
        stage.boxSlot =
        [
            SortingBox.Add(stage.Node, eTrashType.plastic, Colors.Yellow, E1063_SoundKey.kr_E1063_ppi_01, (E1063_SoundKey.kr_E1063_ppi_02, E1063_SoundKey.kr_E1063_ppi_03), E1063_SoundKey.kr_E1063_bi_01),
            SortingBox.Add(stage.Node, eTrashType.glass, Colors.Green, E1063_SoundKey.kr_E1063_ppi_04, (E1063_SoundKey.kr_E1063_ppi_05, E1063_SoundKey.kr_E1063_ppi_06), E1063_SoundKey.kr_E1063_bi_02),
            SortingBox.Add(stage.Node, eTrashType.can, Colors.Red, E1063_SoundKey.kr_E1063_ppi_07, (E1063_SoundKey.kr_E1063_ppi_08, E1063_SoundKey.kr_E1063_ppi_09), E1063_SoundKey.kr_E1063_bi_03),
        ];
    }

    /// <summary>Hides the keel.</summary>
    private static readonly Picture s_surf = Picture.Draw("surf before a ship", 860, 70, static p =>
    {
        var wave = Shape.Soft(new(-420, -12), new(-300, 16), new(-150, 6), new(0, 20), new(150, 6), new(300, 16), new(420, -12), new(300, -30), new(-300, -30));
        p.Fill(wave, Color.Rgb(0xC4E6F8));
        p.Fill(wave.Move(0, -8), Color.Rgb(0x7ABCE8));
    });
}
