using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>
/// The ground below the road: there lives the friend who leads through the round, with what the child has earned in it. A day that has
/// just been finished brings its reward.
/// </summary>
public sealed class HomeMain_RewardGround : Component
{
    /// <summary>How far the ground lies above the lower edge of the screen.</summary>
    private const float FromBottom = 24;

    private readonly List<HomeMain_RewardGroundItem> _items = [];
    private HomeMain_Scroller _scroller = null!;
    private HomeMain_RewardGroundBox _box = null!;
    private UiRect _ground = null!;

    /// <summary>A day is rewarded once, whatever the child looks at meanwhile.</summary>
    private bool _isGiven;

    public IReadOnlyList<HomeMain_RewardGroundItem> Items => _items;

    public HomeMain_RewardGroundCharacter Character { get; private set; } = null!;

    /// <summary>Whether a reward is on its way.</summary>
    public bool IsRevealing => _box.IsShown || _items.Exists(static item => item.IsJumping);

    /// <summary>Half the width of the screen.</summary>
    internal float HalfWidth => Node.Rect!.Size.X / 2;

    private RewardSlots Slots => RewardSlots.For(GameDataManager.Instance.CurriculumListDataInfo, HalfWidth);

    public static HomeMain_RewardGround Create(Component parent, HomeMain_Scroller scroller)
    {
        var ground = parent.Box("RewardGround").Fill().Node.Add<HomeMain_RewardGround>(ground => ground._scroller = scroller);
        ground._ground = ground.Box("Ground").Place(Corner.Bottom, new(0, FromBottom), Vector2.Zero);
        ground.Character = HomeMain_RewardGroundCharacter.Create(ground._ground, ground);
        ground._box = HomeMain_RewardGroundBox.Create(ground);
        return ground;
    }

    /// <summary>The friend goes on with what it did.</summary>
    public void OnCurriculumViewShown() => Character.Show(Character.State, Character.Character);

    public void OnCameraAspectChanged() => Arrange();

    /// <summary>Shows what was earned in a round.</summary>
    public void Show(Curriculum curriculum)
    {
        _box.Cancel();
        while (_items.Count > 0)
            DestroyRewardGroundItem(_items[0]);
        var finished = !_isGiven && JustPlayed.FinishedDay is { } day && curriculum.curriculumInfo.Contains(day) ? day : null;
        // Food has been eaten, and of the other things the first one stays.
        var ornament = curriculum.curriculumInfo.Find(other => other != finished && other.courses.Count > 0 && other.IsAllCompleted && HomeMain_RewardData.GetRewardItemInfo(other.item) is { IsFood: false });
        if (ornament is not null)
            Add(ornament.item!, HomeMain_RewardData.GetRewardItemInfo(ornament.item)!);
        Arrange();
        var reward = HomeMain_RewardData.GetRewardItemInfo(finished?.item);
        _isGiven |= finished is not null && reward is null;
        if (reward is not null)
            _box.Show(reward, () => JumpItemToGround(finished!.item!, reward));
        Character.Show(reward?.Name ?? Character.GetNextState(curriculum.character), curriculum.character);
    }

    protected override void OnDisable()
    {
        if (_isGiven)
            GameDataManager.Instance.FinishedDay = null;
    }

    /// <summary>Takes a reward away.</summary>
    public void DestroyRewardGroundItem(HomeMain_RewardGroundItem rewardItem)
    {
        _items.Remove(rewardItem);
        rewardItem.Node.Destroy();
    }

    /// <summary>Puts everything in its place; what a friend had in its hands lies there again.</summary>
    internal void Arrange()
    {
        foreach (var item in _items)
            item.Show(PlaceOf(item));
    }

    private void JumpItemToGround(LectureItemDataInfo item, HomeMain_RewardItemInfo info)
    {
        var reward = Add(item, info);
        var from = _ground.Node.ToLocal(Node.ToWorld(new(HomeMain_RewardGroundBox.RewardPlace, 0)));
        _box.Hide();
        _isGiven = true;
        reward.JumpToGround(new(from.X, from.Y), PlaceOf(reward), () =>
        {
            // It also lands when home closes, and then there is no road any more.
            if (!_scroller.IsAlive)
                return;
            if (!_scroller.Today.CanPlay && GameDataManager.Instance.HearsThatDayIsDone())
                this.Say(GlobalStringKeyDefine.HomeMain_CurriculumView_2).Forget();
            if (_scroller.AppearedProtectorConfirmDataIndex is var confirm and >= 0)
                _scroller.JumpToDataIndex(confirm, playSfx: true, HomeMain_Scroller.JumpToDataIndexTweenTime);
            else
                _scroller.JumpToRight(playSfx: true, HomeMain_Scroller.JumpToDataIndexTweenTime);
        });
    }

    private HomeMain_RewardGroundItem Add(LectureItemDataInfo item, HomeMain_RewardItemInfo info)
    {
        var reward = HomeMain_RewardGroundItem.Create(_ground, item, info, name => Character.Show(name, Character.Character));
        _items.Add(reward);
        return reward;
    }

    private float PlaceOf(HomeMain_RewardGroundItem item) =>
        item.Info.IsFood ? Slots.PlaceOfFood(_items.Find(static other => !other.Info.IsFood)?.Item.position) : Slots.PlaceOf(item.Item.position);
}
