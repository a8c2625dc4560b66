namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>The end of the road for now: somebody waits there, each time another one, and the road springs back to the last day.</summary>
public sealed class HomeMain_SeeMore : HomeMain_LectureGroup
{
    private static readonly (SkeletonData Who, string Animation, string Thing)[] s_variants =
        [(Cast.Dozo, "sleep", "crescent-moon"), (Cast.Zerodavi, "curious", "telescope"), (Cast.Vezo, "greeting", "rainbow")];

    private Node? _shown;

    protected override void Build() { }

    protected override void Fill(LectureGroupCellInfo info)
    {
        _shown?.Destroy();
        var (who, animation, thing) = Game.Random.Pick(s_variants);
        var variant = this.Box("Variant").Fill();
        variant.Image(new Sprite(Pictures.Get(thing))).Place(Corner.Left, new(110, 170), new(150)).IsTarget = false;
        TouchedFriend.Create(variant, who, Corner.BottomLeft, new(130, 4), 0.9f, animation);
        _shown = variant.Node;
    }

    protected override void OnJumpToDataIndexCompleted(int dataIndex)
    {
        if (dataIndex == DataIndex)
            Scroller.JumpToDataIndex(dataIndex - 1, playSfx: false, HomeMain_Scroller.JumpToDataIndexTweenTime);
    }
}
