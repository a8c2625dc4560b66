namespace Tovana.Contents.Math.MN408.Scripts;

/// <summary>Shows beside the friend how much was eaten.</summary>
public sealed class MN408Bubble : Component
{
    private const float Seconds = 0.5f, Delay = 0.3f, PulseSize = 1.2f;

    /// <summary>The pictures of the numbers from 1 on.</summary>
    public List<SpriteRenderer> numberList = [];

    private int _number;

    public void Init() => Node.LocalScale = Vector3.Zero;

    public void SetNumber(int number, Color color)
    {
        _number = number;
        for (var i = 0; i < numberList.Count; i++)
            (numberList[i].Node.IsSwitchedOn, numberList[i].Color) = (i == number - 1, color);
        SoundLoader.PlayFromKey(MN408_Stage.GetNumberSoundType(number, clear: false));
        if (Node.LocalScale.X < 1)
            OpenUI();
    }

    /// <summary>Says the whole number, and closes.</summary>
    public void ScaleAnimation()
    {
        SoundLoader.PlayFromKey(MN408_Stage.GetNumberSoundType(_number, clear: true));
        Node.LocalScale = Vector3.One;
        Node.ScaleTo(PulseSize, Seconds).BackAndForth(2).OnComplete(CloseUI);
    }

    private void OpenUI()
    {
        Game.Tweens.Kill(Node);
        Node.LocalScale = Vector3.Zero;
        Node.ScaleTo(1, Seconds).After(Delay).Ease(Ease.OutBack).OnBegin(static () => SoundLoader.PlayFromKey(MN408_SoundKey.Pop));
    }

    private void CloseUI() => Node.ScaleTo(0, Seconds).Ease(Ease.Linear);
}
