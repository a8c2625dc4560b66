namespace Tovana.Contents.Math.MM403;

/// <summary>What friends ask the child to try, in the order of their wishes.</summary>
public enum EMM403TutorialType
{
    DeployPlant,
    DeployLeaf,
    DeployFruit,
    TouchSky,
    TouchFruit,
}
