/*
 * Builds four stages, each in a callback that puts the same girl and boy on a backdrop and then
 * adds the props and two questions. Meet has to come first in each callback, because the props or
 * questions after it read stage.girl or stage.boy. The mood asked for in a question is the one
 * that the stage's own Happen leaves on that face, so a change of mood there needs the same change
 * here.
 */
using Tovana.Contents.Social.SE406.Scripts;

namespace Tovana.Contents.Social.SE406;

/// <summary>Four moments with a girl and a boy, who don't always feel the same.</summary>
public sealed class SE406Scene : FacesScene
{
    private const float Size = 1.6f, Apart = 620;
    private const int Order = 20;

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xBFDDF5));
        scene.Stage<TickleStage>(static stage =>
        {
            Meet(stage, Backdrops.Meadow, TickleStage.Feather);
            // The order counts: TickleStage.Happen sends feather 0 to the girl and feather 1 to
            // the boy. With the friends at -310 and 310, the feathers start at x = -810 and -190.
            stage.feathers = [.. new[] { stage.girl, stage.boy }.Select(friend => stage.Node.Picture(TickleStage.Feather, new(friend.Node.Position.X - 500, 620), TickleStage.FeatherHeight, Order + 5).Node)];
            stage.questions =
            [
                new(stage.girl, FacePart.Mouth, Mood.Glad, SE406_SoundKey.kr_se406_na_01, SE406_SoundKey.mouth_0, (Mood.Angry, SE406_SoundKey.noMouth_0)),
                new(stage.boy, FacePart.Eyes, Mood.Glad, SE406_SoundKey.eyes_ask_0, SE406_SoundKey.eyes_0, (Mood.Sad, SE406_SoundKey.noEyes_0)),
            ];
        });
        scene.Stage<DogStage>(static stage =>
        {
            Meet(stage, Backdrops.Park.In(Season.Autumn), Animals.Get("dog").ToPicture());
            // It waits far to the left of the girl, and DogStage.Happen lets it run in to -620.
            // The higher order draws it in front of her when she later holds it.
            stage.dog = stage.Node.Figure(Animals.Get("dog"), new(-1300, stage.girl.Node.Position.Y - 40), 1.5f, Order + 5);
            stage.questions =
            [
                new(stage.girl, FacePart.Eyes, Mood.Glad, SE406_SoundKey.kr_se406_na_02, SE406_SoundKey.eyes_1, (Mood.Angry, SE406_SoundKey.noEyes_1)),
                new(stage.boy, FacePart.Mouth, Mood.Afraid, SE406_SoundKey.mouth_ask_1, SE406_SoundKey.mouth_1, (Mood.Glad, SE406_SoundKey.noMouth_1)),
            ];
        });
        scene.Stage<RaceStage>(static stage =>
        {
            Meet(stage, Backdrops.Playground, Pictures.Get("chequered flag"));
            stage.Node.Picture(Pictures.Get("chequered flag"), new(600, stage.girl.Node.Position.Y + 110), 240, Order - 5);
            stage.questions =
            [
                new(stage.boy, FacePart.Mouth, Mood.Proud, SE406_SoundKey.kr_se406_na_03, SE406_SoundKey.mouth_2, (Mood.Angry, SE406_SoundKey.noMouth_2)),
                new(stage.girl, FacePart.Eyes, Mood.Sad, SE406_SoundKey.eyes_ask_2, SE406_SoundKey.eyes_2, (Mood.Glad, SE406_SoundKey.noEyes_2)),
            ];
        });
        scene.Stage<TeddyStage>(static stage =>
        {
            Meet(stage, Backdrops.Bedroom.At(Daytime.Evening), Pictures.Get("teddy bear"));
            stage.questions =
            [
                new(stage.boy, FacePart.Eyes, Mood.Glad, SE406_SoundKey.kr_se406_na_04, SE406_SoundKey.eyes_3, (Mood.Afraid, SE406_SoundKey.noEyes_3)),
                new(stage.girl, FacePart.Mouth, Mood.Proud, SE406_SoundKey.mouth_ask_3, SE406_SoundKey.mouth_3, (Mood.Sad, SE406_SoundKey.noMouth_3)),
            ];
        });
    }

    private static void Meet(SE406_Stage stage, Backdrop place, Picture topic)
    {
        place.AddTo(stage.Node);
        stage.topic = topic;
        // The height comes from the backdrop, so both stand on the same ground in each place
        // without a number per stage.
        var ground = place.Where(Place.Ground).Bottom - 40;
        stage.girl = stage.Node.Figure(Guests.Get("girl"), new(-Apart / 2, ground), Size, Order);
        stage.boy = stage.Node.Figure(Guests.Get("boy"), new(Apart / 2, ground), Size, Order);
    }
}
