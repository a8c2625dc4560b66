using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Contents.Social.SE614.Scripts;
using Tovana.Contents.Social.SE614.Scripts.Animation;

namespace Tovana.Contents.Social.SE614;

/// <summary>Somebody is sad, and the child comforts them in its own voice. Other lectures have other moments.</summary>
[SoundsOf(typeof(VoiceTurn))]
public class SE614Scene : Lecture
{
    protected const float FriendX = -260, SadX = 230;

    private const float Height = 500;

    private static readonly Vector2 s_bubble = new(-500, 250);

    protected override void Build()
    {
        var scene = new LectureScene<SE614_Main, ShareData, StageBase>(Code);
        scene.Entry.permissions = [new AudioRecordPermissionChecker()];
        scene.CoversChanges(Color.Rgb(0xCDBBF2));
        AddMoments(scene);
    }

    protected virtual void AddMoments(LectureScene<SE614_Main, ShareData, StageBase> scene)
    {
        var (girl, boy) = (Guests.Get("girl"), Guests.Get("boy"));
        AddMoment<SE614_Ani01>(scene, Backdrops.ToyRoom, girl, boy, SE614_SoundKey.kr_se614_na_03, SE614_SoundKey.comfort_1, static (story, ground) => story.tower = new(SadX + 240, ground + 46));
        AddMoment<SE614_Ani02>(scene, Backdrops.Park.In(Season.Autumn), boy, girl, SE614_SoundKey.kr_se614_na_07, SE614_SoundKey.comfort_2);
        AddMoment<SE614_Ani03>(scene, Backdrops.Classroom, girl, boy, SE614_SoundKey.kr_se614_na_10, SE614_SoundKey.comfort_3, static (story, ground) => story.easel = new(SadX + 270, ground));
        AddMoment<SE614_Ani04>(scene, Backdrops.Playground, boy, girl, SE614_SoundKey.kr_se614_na_13, SE614_SoundKey.comfort_4);
    }

    /// <param name="invitation">The key of what the child is asked to say, and then that of the friend's own words.</param>
    /// <param name="furnish">Is told how high the feet stand.</param>
    protected static void AddMoment<TStory>(
        LectureScene<SE614_Main, ShareData, StageBase> scene, Backdrop place, SkeletonData friend, SkeletonData sad, string invitation, string comfort, Action<TStory, float>? furnish = null)
        where TStory : SE614_Ani, new() => scene.Stage<SE614_Stage>(stage =>
    {
        place.AddTo(stage.Node);
        var ground = place.Where(Place.Ground).Bottom - 20;
        SkeletonRenderer Stand(SkeletonData who, float x, bool looksLeft = false) => stage.Node.Figure(who, new(x, ground), height: Height, order: 20, looksLeft: looksLeft);
        stage.story = new Node("story", stage.Node).Add<TStory>(story =>
        {
            (story.friend, story.sad) = (Stand(friend, FriendX), Stand(sad, SadX, looksLeft: true));
            furnish?.Invoke(story, ground);
        });
        stage.main = scene.Entry;
        stage.voice = VoiceTurn.Add(stage.Node, s_bubble, tail: 0.7f, order: 60);
        (stage.friendsVoice, stage.invitation, stage.comfort) = (Speakers.OfFigure(friend.Name), invitation, comfort);
        stage.celebrations = [.. new[] { FriendX, SadX }.Select(x => stage.Node.Effect(Particles.Clear, order: 70, at: new(x, ground + Height)))];
    });
}
