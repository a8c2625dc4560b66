using Tovana.Contents.Social.SE426.Scripts;
using Tovana.Contents.Social.SE614;
using Tovana.Contents.Social.SE614.Scripts;

namespace Tovana.Contents.Social.SE426;

/// <summary>Four friends have a bad day, and each gets something that helps, and a hug.</summary>
public sealed class SE426Scene : SE614Scene
{
    private const float BedX = 540, Gloom = 0.45f;

    protected override void AddMoments(LectureScene<SE614_Main, ShareData, StageBase> scene)
    {
        AddMoment<SE426_Rain>(scene, Backdrops.Street.In(Season.Autumn), Cast.Vezez, Cast.Dodu, SE426_SoundKey.ask_1, SE426_SoundKey.comfort_1);
        AddMoment<SE426_Gift>(scene, Backdrops.Mountainside, Cast.Dozo, Cast.Bimo, SE426_SoundKey.ask_2, SE426_SoundKey.comfort_2, static (story, _) =>
        {
            (story.gift, story.height, story.isHurt) = (Pictures.Get("adhesive bandage"), 70, true);
            (story.complaint, story.ending) = (SE426_SoundKey.sad_2, SE426_SoundKey.end_2);
        });
        AddMoment<SE426_Gift>(scene, Backdrops.Bedroom.At(Daytime.Night), Cast.Vezo, Cast.Vovev, SE426_SoundKey.ask_3, SE426_SoundKey.comfort_3, static (story, ground) =>
        {
            var room = story.sad.Node.Parent!;
            room.Bed(new(BedX, ground + 70), order: 5);
            room.Picture(Things.Darkness(), default, order: 8).Color = Color.White.WithAlpha(Gloom);
            (story.gift, story.height) = (Pictures.Get("teddy bear"), 120);
            (story.complaint, story.ending) = (SE426_SoundKey.sad_3, SE426_SoundKey.end_3);
        });
        AddMoment<SE426_Gift>(scene, Backdrops.Classroom, Cast.Zerodavi, Cast.Rudov, SE426_SoundKey.ask_4, SE426_SoundKey.comfort_4, static (story, _) =>
            (story.complaint, story.ending) = (SE426_SoundKey.sad_4, SE426_SoundKey.end_4));
    }
}
